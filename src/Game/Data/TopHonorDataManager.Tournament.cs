using QvApiModels.Hero;
using QvApiModels.League.TopHonor;

namespace Game.Data;

/// <content>The tournament of the sixteen best, and the bets before it.</content>
public sealed partial class TopHonorDataManager
{
    private readonly Dictionary<long, TournamentUserResponse> _matchInfos = [];

    public enum TournamentDeckSetupMode
    {
        Defense,
        Attack,
    }

    public TournamentStateResponse? BettingState { get; set; }

    public TournamentStateResponse? TournamentState { get; set; }

    /// <summary>Whether the player is still in it.</summary>
    public bool IsTournamentParticipated { get; set; }

    public TournamentLevel CurrentTournamentLevel { get; set; }

    /// <summary>0 when nobody stands against the player: they go on without a fight.</summary>
    public long TournamentCurrentOpponentUserId { get; set; }

    public TournamentOpponentDeck? TournamentCurrentOpponent { get; set; }

    public TournamentDeckSetupMode TournamentDeckSettingMode { get; set; }

    public GetDefenceDeckResponse? TournamentDefenseDeck { get; set; }

    public GetAttackDeckResponse? AttackDeckResponse { get; set; }

    /// <summary>The player whom the screen shows.</summary>
    public TournamentUserResponse? TournamentUserResponse { get; set; }

    public int TournamentDeckIndex { get; set; }

    public TournamentPrepareRequest? TournamentPrepareRequest { get; set; }

    /// <summary>Hears that the player leaves the choice of a team.</summary>
    public Action? OnBackDeckSetup { get; set; }

    public static TournamentLevel GetCurrentTournamentLevel(TopHonorState state) => state switch
    {
        TopHonorState.Betting or TopHonorState.Tournament16 => TournamentLevel.Tournament16,
        TopHonorState.Tournament8 => TournamentLevel.Tournament8,
        TopHonorState.Tournament4 => TournamentLevel.Tournament4,
        TopHonorState.TournamentFinal => TournamentLevel.TournamentFinal,
        _ => throw new ArgumentOutOfRangeException(nameof(state), state, null),
    };

    public void RecvTournamentStateResponse(TournamentStateResponse response)
    {
        TournamentState = response;
        if (response.Participants != null) _rivals.Clear();
        CurrentTournamentLevel = GetCurrentTournamentLevel(response.State);
        FindOpponent(response, CurrentTournamentLevel);
    }

    public void RecvBettingStateResponse(TournamentStateResponse response)
    {
        BettingState = response;
        FindOpponent(response, GetCurrentTournamentLevel(response.State));
    }

    /// <summary>After a bet.</summary>
    public void RecvBettingUpdateResponse(BettingUpdateResponse updateResponse)
    {
        if (BettingState is { } state)
            (state.Participants, state.TotalVoted, state.VotePosition) = (updateResponse.Participants, updateResponse.TotalVoted, updateResponse.VotePosition);
    }

    /// <summary>What the player has looked up about somebody in the tournament.</summary>
    public void RecvGetMatchInfoAsync(long userId, TournamentUserResponse? response)
    {
        if (response is null) return;
        TournamentUserResponse = response;
        if (userId == TournamentCurrentOpponentUserId)
        {
            var defender = TournamentState?.Participants?.Find(participant => participant.UserId == userId);
            TournamentCurrentOpponent = new TournamentOpponentDeck(defender, response.DefenceDecks, response.FateIds, response.AttackDecks);
        }

        _matchInfos[userId] = response;
        if (response.FateIds is { } fates) SetFateBuffAsync(userId, fates);
    }

    /// <summary>What was looked up about somebody since the tournament was opened.</summary>
    public TournamentUserResponse? GetTournamentMatchInfo(long userId) => _matchInfos.GetValueOrDefault(userId);

    public void ClearTournamentMatchInfo() => _matchInfos.Clear();

    /// <summary>After a defending team was saved.</summary>
    public void PutDefenceDeckResponse(PutDefenceDeckResponse response, List<long> heroIds)
    {
        if (TournamentDefenseDeck is not { } defence) return;
        var decks = defence.Decks ??= [];
        var deck = decks.Find(deck => deck.Slot == response.Slot);
        if (deck is null) decks.Add(deck = new TournamentDeck { Slot = response.Slot });
        // An empty place stays an empty entry, so that the heroes keep theirs.
        deck.CostumedHeroes = heroIds.ConvertAll<HeroInventoryUnitWithCostume>(static id => Managers.Hero.GetHeroInventoryUnit(id)!);
    }

    public void RecvGetAttackDeckAsync(GetAttackDeckResponse? response) => AttackDeckResponse = response;

    /// <summary>Whether a hero fights elsewhere already.</summary>
    /// <param name="deckSlotId">The team that is being set up. Its own heroes are free.</param>
    /// <param name="unitMetaId">The hero's unit.</param>
    public bool IsTournamentAlreadyUsedHero(int deckSlotId, int unitMetaId) => TournamentDeckSettingMode switch
    {
        TournamentDeckSetupMode.Attack =>
            Managers.Hero.GetHeroInventoryUnitMetaId(unitMetaId) is { } hero && AttackDeckResponse?.UsedHeroIds?.Contains(hero.Id) == true,
        TournamentDeckSetupMode.Defense => TournamentDefenseDeck?.Decks?.Exists(
            deck => deck.Slot != deckSlotId && deck.CostumedHeroes?.Exists(hero => hero?.UnitMetaId == unitMetaId) == true) == true,
        _ => throw new ArgumentOutOfRangeException(null, TournamentDeckSettingMode, "There is no such way to set up a team."),
    };

    public bool IsTournamentBanHero(int unitMetaId) => (TournamentDeckSettingMode switch
    {
        TournamentDeckSetupMode.Attack => TournamentState,
        TournamentDeckSetupMode.Defense => BettingState,
        _ => throw new ArgumentOutOfRangeException(null, TournamentDeckSettingMode, "There is no such way to set up a team."),
    })?.BanHeroMetaIds?.Contains(unitMetaId) == true;

    /// <summary>Places are fought for in pairs: the first against the second, the third against the fourth.</summary>
    private void FindOpponent(TournamentStateResponse response, TournamentLevel level)
    {
        var own = response.TournamentMatchRecords?.Find(record => record.Level == level && record.UserId == Managers.User.UserId);
        IsTournamentParticipated = own != null;
        if (own is null) return;
        int paired = own.Position % 2 == 1 ? own.Position + 1 : own.Position - 1;
        TournamentCurrentOpponentUserId = response.TournamentMatchRecords!.Find(record => record.Level == level && record.Position == paired)?.UserId ?? 0;
    }
}
