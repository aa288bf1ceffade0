using Game.Ui;
using QvApiModels.League;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>A league's name on a ribbon in its colour.</summary>
public sealed class LeagueRibbon : ContentViewBase
{
    [Bind] private Image _img;
    [Bind] private Text _txt;

    public void UpdateView(LeagueType league)
    {
        _txt.Value = LeagueUIUtil.GetLeagueName(league);
        Paint(league switch
        {
            LeagueType.BRONZE => "red",
            LeagueType.GOLD => "yellow",
            LeagueType.MASTER => "purple",
            _ => "blue",
        });
    }

    public void ShowChampion(string title)
    {
        _txt.Value = title;
        Paint("purple");
    }

    private void Paint(string color) => _img.Sprite = Sprites.Find("ribbon_" + color) ?? _img.Sprite;
}
