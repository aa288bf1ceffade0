using System.Numerics;
using Game.Battle.Effects;
using Game.Board;
using Game.Services.Sounds;
using Game.Shell;

namespace Game.Battle.Hud;

/// <summary>Shows a battle in its scene.</summary>
public sealed class IngameShow(IngameSceneView view, QVClientPuzzleSystem board) : BattleShow
{
    public override Vector2 GetCellPos(int x, int y) => board.GetBlockCoordPos(x, y);

    public override void PlayMusic(string? bgm)
    {
        if (!string.IsNullOrEmpty(bgm)) SoundManager.Play_BGM(bgm, crossFade: 0);
    }

    public override void OpenBoard(bool isOpen) => view.PuzzleUIRoot.RootCanvas.TakesTouches = isOpen;

    public override void Notify(string textKey) => GameService.Instance.ToastManager.ShowSystemMsgStringId(textKey);

    public override void Release()
    {
        GameService.Instance.PopupManager.CloseAll();
        SoundManager.Stop_BGM();
    }
}
