/*
 * Fetches the ranking of the current parade, turns the answer and the reward tables into rows held
 * in one RankingData, and opens the popup whose boards read them. OnReqGetRankAsync hands
 * OnResGetRankAsync to the request as the handler that fills Data, and opens the popup afterwards.
 * Claims for point rewards, single or all at once, end in Take, which books the goods, adds the
 * ids to Data.Taken and builds the point goals anew. IsGone is checked after each answer before a
 * view is opened or Data is changed.
 */
using Game.Data;
using Game.Lobby;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Advents;
using QvApiModels.Advent;
using QvApiModels.Common;
using QvMetaTable.Tables;

namespace Game.Features.Advent.Rankings;

/// <summary>The parade's ranking, and what its places, tiers and points bring.</summary>
public sealed class AdventRankingContent : ContentBase
{
    private AdventRankingPopup? _view;
    private Action? _guideOpen;

    public RankingData? Data { get; private set; }

    /// <summary>
    /// Without a current parade the group is 0, so the table lookups still run, with group 0,
    /// instead of failing on null.
    /// </summary>
    private static int Group => DataManager.Advent.CurrentAdventData?.RewardGroupNum ?? 0;

    /// <param name="guideOpen">Explains the parade.</param>
    public async Task OnReqGetRankAsync(Action guideOpen)
    {
        _guideOpen = guideOpen;
        // The popup opens only for an answer that is not null, and only while this content is not
        // gone.
        if (await NetworkHandler.Advent.GetRankAsync(DataManager.Advent.CurrentAdventLobbyId, OnResGetRankAsync) is not null && !IsGone) await OnStartContentAsync();
    }

    public override Task OnStartContentAsync() => PopupManager.OpenPopupAsync(PopupId.AdventRanking, popup =>
    {
        _view = (AdventRankingPopup)popup;
        _view.OnInitialize(this);
    });

    public override void OnEndContent()
    {
        base.OnEndContent();
        // The popup may never have been opened or may be closed already, so Close is called on an
        // open one only.
        if (_view != null && _view.IsOpened) _view.Close();
    }

    public void OnResGetRankAsync(AdventRankResponse answer)
    {
        var tables = MetaTableManager;
        // A player without a rank gets order 0, and both the tier and the band of places are
        // looked up with that.
        long order = answer.UserRank?.RankingOrder ?? 0, own = DataManager.User.UserId;
        int tier = tables.AdventTierRewardRepository.GetData(Group, order, answer.TotalUser)?.Id ?? 0;
        // Players are sorted before they are numbered, so the index of a row follows the ranking
        // order and not the order of the answer.
        Data = new RankingData(
            [.. (answer.RankerList ?? []).OrderBy(static player => player.RankingOrder)
                .Select((player, i) => new AdventChallengerRankListItem.ItemData(player, i) { IsMine = player.UserId == own })],
            [.. tables.AdventChallengerRewardRepository.GetDatas(Group).Select(static (row, i) => new AdventChallengerRewardListItem.ItemData(row, false, i))],
            [.. tables.AdventTierRewardRepository.GetDatas(Group).Select(row => new AdventTierRewardListItem.ItemData(row, tier))],
            new AdventMyRank.Data(answer.UserRank, answer.TotalUser),
            tables.AdventChallengerRewardRepository.GetData(Group, order) is { } band ? new AdventChallengerRewardListItem.ItemData(band, true, 0) : null,
            answer.TotalUser,
            answer.SeasonPoint,
            [.. answer.RewardDataIds ?? []]);
        // The goals depend on SeasonPoint and Taken, so they are built once the record that holds
        // both exists.
        Data.SetAccrueRewards(tables.AdventPointRewardRepository.GetDatasOrderByDescending(Group));
    }

    /// <param name="done">When the reward is the player's.</param>
    public void OnReqGetSeasonRewardAsync(int metaId, Action done) => NetworkHandler.Advent.GetSeasonRewardAsync(
        DataManager.Advent.CurrentAdventLobbyId, metaId, answer => Take(answer.SeasonReward, answer.ClearAcquires, [answer.AdventPointRewardId], done));

    /// <inheritdoc cref="OnReqGetSeasonRewardAsync"/>
    public void OnReqGetAllSeasonReward(Action done) => NetworkHandler.Advent.GetSeasonRewardAsync(
        DataManager.Advent.CurrentAdventLobbyId, answer => Take(answer.SeasonReward, answer.ClearAcquires, answer.AdventPointRewardIds ?? [], done));

    /// <summary>Follows the banner. The popup closes when the player is there.</summary>
    public void OnShortCut(string? shortCut) => LobbyScene.GoTo(shortCut, OnEndContent);

    public void OnGuidePopup() => _guideOpen?.Invoke();

    public void OnUserDeckInfoPopup(long userId) => _ = OfScene<AdventUserDeckInfoContent>().OnReqGetDetailAsync(userId, Data?.TotalUser ?? 0);

    private void Take(bool isMoreWaiting, List<RewardItem>? rewards, List<int> ids, Action done)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, rewards);
        if (rewards is { Count: > 0 }) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(rewards));
        DataManager.Advent.SetCurrencyAdventLobbySeasonReward(isMoreWaiting);
        DataManager.Badge.SetData(BadgeDataManager.Category.Advent);
        // Inventory, lobby state and badge are brought up to date in any case. Only the goals and
        // the callback are skipped when the content is gone or has no data.
        if (IsGone || Data == null) return;
        // Taken must grow before the goals are rebuilt, because SetAccrueRewards reads it to mark
        // each row. As a set it takes an id that comes twice without harm.
        Data.Taken.UnionWith(ids);
        Data.SetAccrueRewards(MetaTableManager.AdventPointRewardRepository.GetDatasOrderByDescending(Group));
        done();
    }

    /// <summary>What the boards show.</summary>
    /// <param name="MyReward">What the player's own place brings; null for a place that brings nothing of its own.</param>
    /// <param name="Taken">The rewards for points that the player has.</param>
    public sealed record RankingData(
        List<AdventChallengerRankListItem.ItemData> ChallengerRankDatas,
        List<AdventChallengerRewardListItem.ItemData> ChallengerRewardDatas,
        List<AdventTierRewardListItem.ItemData> TierRewardDatas,
        AdventMyRank.Data MyRank,
        AdventChallengerRewardListItem.ItemData? MyReward,
        long TotalUser,
        long SeasonPoint,
        HashSet<int> Taken)
    {
        /// <summary>The highest goal first.</summary>
        public List<AdventAccrueRewardListItem.ItemData> AccrueRewardDatas { get; private set; } = [];

        /// <summary>
        /// One waiting goal is enough; an empty list gives false.
        /// </summary>
        public bool IsAccrueRewardGetAll => AccrueRewardDatas.Exists(static goal => goal.Reward);

        /// <summary>The lowest goal that waits to be taken, or else the next one to be reached.</summary>
        public int CurAccrueRewardIndex
        {
            get
            {
                // Goals run from high to low, so the last match is the lowest goal. With five
                // goals and rewards waiting at indexes 2 and 3, the result is 3. With none waiting
                // and only 3 and 4 complete, it is 2. If all are complete, or the list is empty,
                // the search gives -1 and Max makes it 0.
                int waiting = AccrueRewardDatas.FindLastIndex(static goal => goal.Reward);
                return Math.Max(waiting >= 0 ? waiting : AccrueRewardDatas.FindLastIndex(static goal => !goal.Complete), 0);
            }
        }

        /// <summary>
        /// Expects the rows with the highest goal first, since CurAccrueRewardIndex relies on that
        /// order. It replaces the whole list, so a view must read the property again to see the
        /// change.
        /// </summary>
        public void SetAccrueRewards(List<AdventPointRewardData> rows) =>
            AccrueRewardDatas = [.. rows.Select((row, i) => new AdventAccrueRewardListItem.ItemData(row, SeasonPoint, Taken.Contains(row.Id), i))];
    }
}
