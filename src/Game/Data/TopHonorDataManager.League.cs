using QvApiModels.League.TopHonor;

namespace Game.Data;

/// <content>The stage in which all fight all for points.</content>
public sealed partial class TopHonorDataManager
{
    private const int TroopSize = 5;

    private List<long> _usedHeroes = [];
    private TopHonorLeagueAttackerDecksResponse? _attackerDecks;

    public enum LeagueDeckSetupMode
    {
        /// <summary>The team that defends.</summary>
        ParticipateMode,

        /// <summary>Those that attack.</summary>
        LeagueMode,
    }

    public LeagueDeckSetupMode DeckSetupMode { get; private set; }

    public TopHonorPrepareInfoResponse? LeaguePrepareInfoResponse { get; private set; }

    /// <summary>The last answer about the defending team.</summary>
    public TopHonorLeaguePrepareResponse? LeaguePrepareUsedDeckResponse { get; private set; }

    public TopHonorLeagueResponse? LeagueResponse { get; private set; }

    public long LeagueCurrentOpponentUserId { get; set; }

    public TopHonorLeagueBattlePrepareRequest? LeagueCurrentDeck { get; set; }

    /// <summary>Hears that the defending team was saved.</summary>
    public Action? OnChangeTopHonorPrepareDeck { get; set; }

    public void SetLeagueDeckSetupMode(LeagueDeckSetupMode mode) => DeckSetupMode = mode;

    public void SetLeaguePrepareInfoResponse(TopHonorPrepareInfoResponse? response) => LeaguePrepareInfoResponse = response;

    /// <summary>After the defending team was saved.</summary>
    public void SetLeaguePrepareInfoResponse(TopHonorLeaguePrepareResponse response)
    {
        if (LeaguePrepareInfoResponse is { } info) (info.Participate, info.DefDeck) = (response.Participate, response.DefDeck);
    }

    public void SetLeaguePrepareUsedDeckResponse(TopHonorLeaguePrepareResponse? response) => LeaguePrepareUsedDeckResponse = response;

    public void SetLeagueResponse(TopHonorLeagueResponse? response)
    {
        _rivals.Clear();
        LeagueResponse = response;
        if (response != null) response.Opponents = PerformLeagueOpponent(response.Opponents);
    }

    /// <summary>After the player has asked for other opponents.</summary>
    public void SetLeagueResponse(SearchLeagueOpponentResponse response)
    {
        if (LeagueResponse is { } league) (league.Opponents, league.RenewCount) = (PerformLeagueOpponent(response.Opponents), response.RenewCount);
    }

    /// <summary>Works out how strong the opponents are.</summary>
    public List<TopHonorLeagueOpponent> PerformLeagueOpponent(List<TopHonorLeagueOpponent>? opponents)
    {
        foreach (var opponent in opponents ?? [])
        {
            if (opponent.FateLvIds is { Count: > 0 } fates) SetFateBuffAsync(opponent.UserId, fates);
            opponent.Power = GetOpponentPower(opponent.UserId, opponent.Heroes);
        }

        return opponents ?? [];
    }

    public void SetLeagueUsedDecksResponse(TopHonorLeagueAttackerDecksResponse? response) => (_attackerDecks, _usedHeroes) = (response, response?.UsedHeroes ?? []);

    /// <summary>Takes over how an opponent stands just before the battle.</summary>
    public void SetLeagueCurrentOpponentInfo(TopHonorLeagueOpponent? opponent)
    {
        if (opponent is null) return;
        foreach (var known in (LeagueResponse?.Opponents ?? []).Where(known => known.UserId == opponent.UserId))
        {
            (known.ThumbnailMetaId, known.FrameMetaId) = (opponent.ThumbnailMetaId, opponent.FrameMetaId);
            (known.Point, known.Rank) = (opponent.Point, opponent.Rank);
            (known.Heroes, known.FateLvIds) = (opponent.Heroes, opponent.FateLvIds);
            known.Power = GetOpponentPower(known.UserId, known.Heroes);
        }
    }

    /// <summary>The opponent of the next battle.</summary>
    public TopHonorLeagueOpponent? GetLeagueOpponents() => LeagueResponse?.Opponents?.Find(opponent => opponent.UserId == LeagueCurrentOpponentUserId);

    public bool IsLeagueAlreadyUsedHero(long heroSlotId) => _usedHeroes.Contains(heroSlotId);

    /// <summary>Whether the player still has a troop to attack with. Each hero attacks only once.</summary>
    public bool HasLeagueTroop() => Managers.Hero.GetHeroInventoryUnits()
        .Count(hero => !IsLeagueAlreadyUsedHero(hero.Id) && _attackerDecks?.BanHeroMetaId?.Contains(hero.UnitMetaId) != true) >= TroopSize;

    public bool IsLeagueBanHero(int unitMetaId) => DeckSetupMode switch
    {
        LeagueDeckSetupMode.LeagueMode => _attackerDecks?.BanHeroMetaId,
        LeagueDeckSetupMode.ParticipateMode => LeaguePrepareInfoResponse?.BanHeroMetaId,
        _ => null,
    } is { } banned && banned.Contains(unitMetaId);
}
