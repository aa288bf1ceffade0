using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Hero;
using QvApiModels.League;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Results;

/// <summary>Up into the next league, or champion of the season.</summary>
public sealed class IngameLeaguePromotePopup : Popup
{
    [Bind] private Text _txtLeagueTitle;
    [Bind] private Image _imgRank;
    [Bind] private IngameResultPopupSpineSet _spineWin;
    [Bind] private Button _btnBack;

    /// <param name="leagueType">The league that the player was in.</param>
    /// <param name="done">What the key does.</param>
    public void UpdateView(LeagueType leagueType, IReadOnlyList<HeroInventoryUnitWithCostume> heroes, Action done)
    {
        NeedDimmed = false;
        bool isChampion = leagueType == LeagueType.MASTER;
        var next = isChampion ? leagueType : leagueType + 1;
        SoundManager.Play_SoundClip("Sounds/Ingame/", "Ingame_Result_League_Promote_" + leagueType switch
        {
            LeagueType.MASTER => "Victory",
            LeagueType.DIA => "Master",
            LeagueType.GOLD => "Dia",
            _ => "Lower",
        });
        // The season ends with its last day, and the next one begins lower.
        string day = DataManager.League.GetLeagueLobby()?.Season is { IsLastLeagueInSeason: true } ? "_LastDay" : "";
        _txtLeagueTitle.Value = isChampion
            ? LocalText.GetString("League_Champion_Title")
            : LocalText.GetStringFormat("League_Promotion_Title" + day, LeagueUIUtil.GetLeagueName(next));
        _imgRank.Sprite = Sprites.Find("league_emblem_" + (isChampion ? "champion" : next.LowerName()));
        _spineWin.Show(heroes);
        _btnBack.SetClick(done);
    }

    protected override void GoBack() => _btnBack.Click();

    /// <summary>It covers the whole screen, so it is there at once.</summary>
    protected override void Arrive() { }
}
