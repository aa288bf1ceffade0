using Game.Shell;
using Game.Ui.Popups;
using QvApiModels.Hero;
using QvApiModels.InGameVerifier;
using QvApiModels.League;
using QvMetaTable.Defines;
using QvSdk;
using ServerLeagueType = QvApiModels.League.LeagueType;

namespace Game.Data;

/// <content>Opponents, battles that were never finished, and the end of a season.</content>
public sealed partial class LeagueDataManager
{
    private readonly Rivals _rivals = new();

    public Opponent? CurrentOpponent { get; private set; }

    public int MyIngamePower { get; set; }

    public int OpponentIngamePower { get; set; }

    public static int GetPower(List<HeroInventoryUnitWithCostume>? heroes, IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs) => Rivals.PowerOf(heroes, fateBuffs);

    public static int GetPower(HeroInventoryUnit? hero, IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs) => Rivals.PowerOf(hero, fateBuffs);

    public int GetPower(long userId, DefenseDeck? deck) => _rivals.PowerOf(userId, deck?.CostumedHeroes);

    public void SetCurrentOpponent(Opponent? opponent) => CurrentOpponent = opponent;

    /// <summary>Asks what the fates of the opponents add to their heroes. Bots have none.</summary>
    public async Task OnReqFateBuffAsync(List<Opponent>? opponents)
    {
        _rivals.Clear();
        List<long> people = [.. (opponents ?? []).Where(static opponent => opponent is { IsBot: false, UniqueId: >= 1 }).Select(static opponent => opponent.UniqueId)];
        if (people.Count > 0) _rivals.Replace(await HeroDataManager.GetOpponentFateBuffListAsync(people));
    }

    public Dictionary<GlobalBuffType, float>? GetFateBuffAsync(long userId) => _rivals.FateBuffsOf(userId);

    /// <summary>
    /// A battle that was begun and never reported is lost. Returns whether there was one: then it is reported now, and the lobby that
    /// <paramref name="response"/> described has changed when <paramref name="done"/> runs.
    /// </summary>
    public bool FailedPrevChallengeHistory(LeagueLobby? response, Action? done)
    {
        if (FindLeftOpponent(response) is not { } opponent) return false;
        _ = ReportLost(opponent, _ => done?.Invoke());
        return true;
    }

    /// <summary>The same for whoever waits. Returns whether the lobby has changed.</summary>
    public async Task<bool> FailedPrevChallengeHistoryAsync(LeagueLobby? response) =>
        FindLeftOpponent(response) is { } opponent && await ReportLost(opponent, null) is not null;

    private Opponent? FindLeftOpponent(LeagueLobby? response)
    {
        if (CurrentDeck is null || response is null || response.LeagueUser?.LeagueType == ServerLeagueType.MASTER) return null;
        if (response.Opponents is not [{ MatchResult: MatchResult.ENTER } opponent, ..]) return null;
        return NetworkUtil.CreateApiValidate(CurrentDeck.HeroMetaIds, Managers.Hero.GetHeroInventoryUnitMetaId) ? opponent : null;
    }

    private static Task<ChallengeResultResponse?> ReportLost(Opponent opponent, Action<ChallengeResultResponse>? done) =>
        Network.League.LeagueResultAsync(opponent.Id, hasWin: false, new InGameVerificationLog { Steps = [] }, done);

    /// <summary>
    /// Tells the player how the season ended; once they have read it, hands out and shows its reward. An answer that several screens show is
    /// settled by the first of them.
    /// </summary>
    public async Task SeasonRewardResult(LeagueLobby? response)
    {
        if (response?.SeasonRewards is not { Type: Reward.RewardType.SEASON } reward) return;
        response.SeasonRewards = null;
        var popup = await GameService.Instance.PopupManager.OpenLeagueLobbyEndPopup(new LeagueLobby { LeagueUser = response.LeagueUser, SeasonRewards = reward });
        _ = HandOut(reward, popup);
    }

    /// <summary>Nobody waits for this: after a battle the player sees the popup only when the way back has come to its end.</summary>
    private async Task HandOut(Reward reward, Popup? popup)
    {
        await Popup.UntilClosed(popup);
        // The game may have started again meanwhile, and then knows of the reward already.
        if (GameService.IsDestroyed || Managers.League != this) return;
        Managers.Inventory.UpdateReward(InventoryUpdateType.Consume, reward.Consumes);
        Managers.Inventory.UpdateReward(InventoryUpdateType.Acquires, reward.Acquires);
        if (reward.Acquires is { Count: > 0 } gained) Managers.ShowRewards(gained);
    }
}
