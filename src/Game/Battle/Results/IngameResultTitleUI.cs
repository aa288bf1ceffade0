using Game.Data;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Results;

/// <summary>What a battle's result is called: a picture in the player's language, which the content host has.</summary>
public sealed class IngameResultTitleUI : Component
{
    private readonly DownloadedPictures _pictures = new(static () => GameService.Instance.CDNConfig.GetStoryUrl(), isKept: true);

    [Bind] private Image[] _imgTitle;

    public void SetLoseTitle() => SetImage("lose");

    public void SetNarrowWinTitle() => SetImage("win_narrow");

    public void SetNormalWinTitle() => SetImage("win_normal");

    public void SetPerfectWinTitle() => SetImage("win_perfect");

    public void SetAnnihilateWinTitle() => SetImage("win_annihilate");

    public void SetBattleOverTitle() => SetImage("battle_over");

    private void SetImage(string name)
    {
        foreach (var image in _imgTitle) _ = _pictures.Show(image, $"ingame_result_{name}");
    }
}
