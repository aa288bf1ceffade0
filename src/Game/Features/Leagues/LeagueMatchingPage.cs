using Game.Services.Assets;
using Game.Ui.Pages;
using QvApiModels.League;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>The rival above, the player below. Nobody leaves here: the battle is begun.</summary>
public sealed class LeagueMatchingPage : Page
{
    /// <summary>Until the two have slid into place.</summary>
    private const float SecondsToFigures = 0.2f;

    [Bind] private SkeletonGraphic _sgRed;
    [Bind] private SkeletonGraphic _sgBlue;
    [Bind] private LeagueFighter _red;
    [Bind] private LeagueFighter _blue;
    [Bind] private Image _imgRank;
    [Bind] private float _delayTime;

    public override PageId GetId() => PageId.LeagueMatching;

    public void UpdateView(LeagueType leagueType, MatchInfo red, MatchInfo blue)
    {
        _imgRank.Sprite = AtlasService.GetLeagueRankMark(leagueType);
        _red.UpdateView(red);
        _blue.UpdateView(blue);
        Show(_sgRed, red, true);
        Show(_sgBlue, blue, false);
        CallLater(_delayTime, LeagueMatchingContent.OnStartBattle);
    }

    public override bool OnClick_Escape() => false;

    private void Show(SkeletonGraphic figure, MatchInfo info, bool isRed)
    {
        if (info.HeroMetaId > 0) GameUtils.SetLeagueUnitSpine(figure, info.HeroMetaId, info.CostumeMetaId, isRed);
        figure.GameObject.SetActive(false);
        if (info.HeroMetaId > 0) CallLater(SecondsToFigures, () => figure.GameObject.SetActive(true));
    }

    /// <summary>One of the two who meet.</summary>
    public sealed class MatchInfo
    {
        public string Name { get; set; } = "";

        public string GuildName { get; set; } = "";

        public int ChampionCount { get; set; }

        /// <summary>The hero who stands for the troop; 0 for none.</summary>
        public int HeroMetaId { get; set; }

        public int CostumeMetaId { get; set; }

        public int BattlePower { get; set; }

        public int ThumbnailMetaId { get; set; }

        public int FrameMetaId { get; set; }
    }
}
