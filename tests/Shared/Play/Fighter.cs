using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Board;
using Game.Features.Helpers;
using Game.Shell;
using Game.Stories.Lessons;
using Game.Ui.Popups;
using QvEngine;

namespace Tests.Shared.Play;

/// <summary>Fights battles as a patient player would: with every skill that is ready, and any swap that counts.</summary>
internal sealed class Fighter
{
    private int _taps;

    /// <summary>The battle that goes on, or null between two of them.</summary>
    public static IngameStageManager? Battle =>
        GameService.Instance.SceneController is { IsBusy: false } scenes && scenes.GetCurScene() is IngameScene { StageManager: { Ended: false } battle } ? battle : null;

    /// <summary>Uses the skills that are ready, then taps one pair of neighbours after the other until a swap counts.</summary>
    public void Move(IngameStageManager battle)
    {
        var lesson = Scenes.Find<InGameTutorialPlayer>();
        if (lesson != null) lesson.OnClickSkip();
        if (!battle.Touchable) return;
        foreach (var hero in battle.TeamManager.GetAliveUnits(TeamType.Card)) hero.UseSkill(ActiveSkillType.Mana);
        var board = (QVClientPuzzleSystem)battle.Match3GameSystem;
        if (!board.IsInputOpen) return;
        Tap(board);
    }

    /// <summary>Taps one pair of neighbours after the other, until a swap counts.</summary>
    public void Tap(QVClientPuzzleSystem board)
    {
        int pair = _taps++ / 2 % (2 * board.BoardSizeX * board.BoardSizeY);
        (int x, int y) = (pair / 2 % board.BoardSizeX, pair / 2 / board.BoardSizeX);

        // Beside the last column there is nobody: a second tap on the same block lets go of it.
        if (_taps % 2 == 0) (x, y) = pair % 2 == 0 ? (Math.Min(x + 1, board.BoardSizeX - 1), y) : (x, Math.Min(y + 1, board.BoardSizeY - 1));
        var block = board.GetUIBlock(x, y);
        if (block != null) block.OnClickEnter();
    }

    /// <summary>Puts the guide away with which some battles begin.</summary>
    public static void ReadGuide()
    {
        var popups = GameService.Instance.PopupManager;
        if (popups.IsOpenPopup(PopupId.CommonImageGuide)) popups.GetTopPopup()!.OnClick_Escape();
    }

    /// <summary>Presses the back key at all that comes after a battle, as an impatient player does. True: the player is back in the lobby.</summary>
    public static bool Leave()
    {
        var game = GameService.Instance;
        if (game.SceneController.IsBusy) return false;
        if (game.SceneController.GetCurScene()?.GetId() == SceneId.Lobby) return true;
        var lesson = Scenes.Find<InGameTutorialPlayer>();
        if (lesson != null) lesson.OnClickSkip();
        var above = game.GamePopupManager.GetTopPopup();
        var popup = above != null ? above : game.PopupManager.GetTopPopup();

        // A new helper is not sent on by the back key.
        if (popup is CommonHelperInfoPopup) popup.Close();
        else if (popup != null) popup.OnClick_Escape();
        return false;
    }
}
