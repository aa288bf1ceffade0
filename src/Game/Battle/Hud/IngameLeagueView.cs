/*
 * Fills the two plates of a battle against another player with names, thumbnails and powers. Fill
 * picks the rival's record by game mode and hands it to Show, which writes the red side and both
 * powers, while the name and thumbnail of the blue side come from the player's own data. Fill runs
 * when the content is initialized and again on start, where OnStarted also decides whether the
 * view is seen at all.
 */
using System.Globalization;
using Game.Services;
using Game.Shell;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>Who fights whom: the rival on the red side, the player on the blue one. Only battles against players have it.</summary>
public sealed class IngameLeagueView : ContentViewBase
{
    [Bind] private MatchingInfo _redSide;
    [Bind] private MatchingInfo _blueSide;
    [Bind] private Image _imgStatRate;
    [Bind] private Image _imgVs;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        Fill();
    }

    protected override void OnStarted()
    {
        // Nobody stands behind a troop that was written down.
        bool isShown = !GameService.Instance.TestMode && DataManager.GameMode.GameMode
            is GameMode.LeagueWar or GameMode.GuildWar or GameMode.GuildDuel or GameMode.TopHonorLeague or GameMode.TopHonorTournament;
        GameObject.SetActive(isShown);
        if (isShown) Fill();
    }

    private void Fill()
    {
        var data = DataManager;
        var mode = data.GameMode.GameMode;
        // A case needs both its mode and a rival. Where the rival is null no case matches, so the
        // red side and both powers stay as they were, but the lines after the switch still run.
        switch (mode)
        {
            case GameMode.LeagueWar when data.League.CurrentOpponent is { } rival:
                Show(rival.NickName, rival.ThumbnailMetaId, rival.FrameMetaId, data.League.OpponentIngamePower, data.League.MyIngamePower);
                break;
            case GameMode.GuildWar when data.Guild.GetWarOpponentMemberState() is { } rival:
                Show(rival.NickName, rival.ThumbnailMetaId, rival.FrameMetaId, data.Guild.WarOpponentIngamePower, data.Guild.WarMyIngamePower);
                break;
            case GameMode.GuildDuel when data.Guild.SelectGuildDuelUser is { } rival:
                Show(rival.NickName, rival.ThumbnailMetaId, rival.FrameMetaId, data.Guild.DuelOpponentIngamePower, data.Guild.DuelMyIngamePower);
                _imgStatRate.Sprite = AtlasService.GetGuildDuelStatRate(Util.GetGuildDuelStatRateData()?.IconName);
                break;
            case GameMode.TopHonorLeague when data.TopHonor.GetLeagueOpponents() is { } rival:
                Show(rival.Nickname, rival.ThumbnailMetaId, rival.FrameMetaId, data.TopHonor.OpponentIngamePower, data.TopHonor.MyIngamePower);
                break;
            // The tournament reads its two powers from the same fields as the league; only the
            // rival's record differs.
            case GameMode.TopHonorTournament when data.TopHonor.TournamentCurrentOpponent is { } rival:
                Show(rival.Name, rival.ThumbnailMetaId, rival.FrameId, data.TopHonor.OpponentIngamePower, data.TopHonor.MyIngamePower);
                break;
        }

        // One of the two pictures is on: the rate in a guild duel, the other in all other modes.
        _imgStatRate.GameObject.SetActive(mode == GameMode.GuildDuel);
        _imgVs.GameObject.SetActive(mode != GameMode.GuildDuel);
        _blueSide.Name.Value = data.User.User?.Nickname ?? "";
        // Without an insignia the own thumbnail is left as it is, whereas a missing name is
        // written as empty.
        if (data.User.Profile?.Insignia is { } own) _blueSide.Thumbnail.UpdateView(own.ThumbnailMetaId, own.FrameMetaId);
    }

    private void Show(string? rival, int thumbnailId, int frameId, long rivalPower, long ownPower)
    {
        _redSide.Name.Value = rival ?? "";
        _redSide.Thumbnail.UpdateView(thumbnailId, frameId);
        // N0 writes no decimals and groups the digits as the player's culture does: 1234567 is
        // 1,234,567 in English.
        _redSide.Power.Value = rivalPower.ToString("N0", CultureInfo.CurrentCulture);
        _blueSide.Power.Value = ownPower.ToString("N0", CultureInfo.CurrentCulture);
    }

    /// <summary>One side.</summary>
    private sealed class MatchingInfo
    {
        [Bind] public UserThumbnail Thumbnail;
        [Bind] public Text Name;
        [Bind] public Text Power;
    }
}
