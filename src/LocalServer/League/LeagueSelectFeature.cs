using LocalServer.League.Honor;
using LocalServer.League.Tiers;
using LocalServer.League.Tournaments;
using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.League.TopHonor;
using ContentsType = QvMetaTable.Defines.ContentsType;

namespace LocalServer.League;

/// <summary>The summaries of the league and the top honor, for the arena's door and for the screen behind it.</summary>
internal sealed class LeagueSelectFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.GetLeagueSelectInfo, Both).Needs(ContentsType.LeagueWar);
        routes.Map(LeagueApi.GetTopHonorInfo, TopHonor);
        routes.Map(LeagueApi.GetTopHonorLobby, AtTheDoor);
    }

    private static SelectResponse Both(Call call)
    {
        SelectTopHonorResponse honor = TopHonor(call);
        return new SelectResponse
        {
            League = LeagueLobbyFeature.Lobby(call),
            TopHonor = honor.TopHonor,
            TopHonorHistoryHall = honor.TopHonorHistoryHall,
            TopHonorRewardAble = honor.TopHonorRewardAble,
        };
    }

    private static SelectTopHonorResponse TopHonor(Call call)
    {
        HonorSeason season = HonorSeason.Now(call);
        return new SelectTopHonorResponse
        {
            TopHonor = StandingIn(season),
            TopHonorHistoryHall = HallOf(season),
            TopHonorRewardAble = HonorPrizes.Follow(call.Player, season).UnclaimedRewardIds(call.Tables).Any(),
        };
    }

    private static TopHonorLobby AtTheDoor(Call call)
    {
        HonorSeason season = HonorSeason.Now(call);
        SelectTopHonor standing = StandingIn(season);
        SelectTopHonorHistoryHall hall = HallOf(season);
        return new TopHonorLobby
        {
            TopHonorState = standing.TopHonorState,
            EndAt = standing.EndAt,
            LeagueParticipate = standing.Participate,
            TournamentParticipate = standing.TournamentParticipate,
            TournamentCount = standing.TournamentCount,
            TournamentMaxCount = standing.TournamentMaxCount,
            SeasonNumber = hall.SeasonNumber,
            WinnerThumbnailMetaId = hall.WinnerThumbnailMetaId,
            WinnerFrameMetaId = hall.WinnerFrameMetaId,
            WinnerNickname = hall.WinnerNickname,
        };
    }

    private static SelectTopHonor StandingIn(HonorSeason season)
    {
        Player player = season.Call.Player;
        Tournament tournament = season.Tournament;
        var standing = new SelectTopHonor { TopHonorState = season.State, StartAt = season.Current.Start, EndAt = season.Current.End };
        if (season.League.Find(player.Id) != null)
        {
            standing.Participate = true;
            standing.LeaguePoint = season.League.PointsOf(player.Id);
            standing.LeagueDefDeckBattlePower = season.League.DefenceOf(Population.Of(player)).Power;
        }

        if (tournament.Find(player.Id) is { } seat)
        {
            standing.TournamentParticipate = true;
            standing.TournamentLevel = seat.Level;
            standing.TournamentWin = seat.Level >= tournament.Level;
            standing.TournamentPoint = tournament.ScoreSoFar(seat);
            standing.TournamentCount = seat.Attacks.Count;
            standing.TournamentMaxCount = tournament.Fighting(player.Id) == null ? 0 : tournament.OpponentOf(seat).Decks.Count;
            standing.TournamentDefTeamDeckBattlePowers = seat.Decks.ConvertAll(deck => KeyValuePair.Create(deck.Slot, (long)tournament.PowerOf(seat, deck)));
        }

        if (tournament.FavouriteOf(player.Id) is { } favourite)
        {
            standing.TournamentVote = true;
            standing.TournamentVoteUserLevel = favourite.Level;
            standing.TournamentVoteWin = favourite.Level >= tournament.Level;
            standing.TournamentVoteNickname = season.Call.People.Get(favourite.UserId).Nickname;
        }

        return standing;
    }

    private static SelectTopHonorHistoryHall HallOf(HonorSeason running)
    {
        HonorSeason last = running.Past(running.Number - 1);
        TournamentParticipant winner = BracketFeature.ParticipantOf(last, last.Tournament.Winner);
        return new SelectTopHonorHistoryHall
        {
            SeasonNumber = last.Number,
            WinnerThumbnailMetaId = winner.ThumbnailMetaId,
            WinnerFrameMetaId = winner.FrameId,
            WinnerNickname = winner.Nickname,
            HasGuild = winner.GuildId != 0,
            WinnerGuildName = winner.GuildName,
        };
    }
}
