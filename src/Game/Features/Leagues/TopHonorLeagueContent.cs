using System.Globalization;
using Game.Data;
using Game.Services.Texts;
using Game.Ui.Pages;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;

namespace Game.Features.Leagues;

/// <summary>The league of honour: who one is here, and who can be beaten for points.</summary>
public sealed class TopHonorLeagueContent : ArenaContent
{
    private TopHonorLeaguePage? _page;

    public Info? Data { get; private set; }

    private static TopHonorDataManager Honour => DataManager.TopHonor;

    public async Task OnReqLeague(bool isParticipate, long endAt)
    {
        if (await NetworkHandler.TopHonor.TopHonorLeagueAsync() is not { } answer || IsGone) return;

        // Who has fought tells whether another key would be of use.
        if (isParticipate) await NetworkHandler.Await(static () => NetworkHandler.TopHonor.TopHonorLeagueAttackDeckAsync(Honour.SetLeagueUsedDecksResponse));
        if (!IsGone) await Show(answer, isParticipate, endAt);
    }

    public async Task Show(TopHonorLeagueResponse answer, bool isParticipate, long endAt)
    {
        Honour.SetLeagueResponse(answer);
        Data = new Info
        {
            IsParticipate = isParticipate,
            EndAt = endAt,
            TotalUser = answer.TotalUser,
            StrPoint = isParticipate ? answer.Point.ToString("n0", CultureInfo.InvariantCulture) : "-",
            StrRank = isParticipate ? LocalText.GetStringFormat("Guild_Join_Ranking", answer.Rank) : "-",
            ItemDatas = isParticipate ? GetItemDatas(answer.Opponents) : [],
        };
        DataManager.GameMode.SetGameMode(GameMode.TopHonorLeague);
        DataManager.GameMode.SetCurrencyInfo(Honour.LeagueData?.CostId ?? 0, Honour.LeagueData?.CostValue ?? 0);
        await PageManager.OpenPageAsync(PageId.TopHonorLeague, page =>
        {
            _page = (TopHonorLeaguePage)page;
            _page.OnInitialize(this);
        });
    }

    /// <summary>What other opponents cost. The price rises until the end of its table, and stays there.</summary>
    public static (int Id, int Amount) GetRenewCurrencyInfo()
    {
        if (Honour.LeagueResponse is not { } league || Honour.LeagueData?.RenewCurrencies is not { Length: > 0 } prices) return (0, 0);
        var price = prices[Math.Clamp(league.RenewCount, 0, prices.Length - 1)];
        return (price.RenewCurrencyId, price.RenewCurrencyValue);
    }

    /// <summary>Asks for other opponents. The page shows them a moment later, or the old ones again when none came.</summary>
    public async Task OnRenew()
    {
        int count = (Honour.LeagueResponse?.RenewCount ?? 0) + 1;
        bool isFound = await NetworkHandler.TopHonor.TopHonorLeagueSearchOpponentAsync(count, answer =>
        {
            DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
            Honour.SetLeagueResponse(answer);
            if (!IsGone && Data != null) Data.ItemDatas = GetItemDatas(answer.Opponents);
        }) != null;
        if (_page != null) await _page.UpdateRenew(isFound);
    }

    public async Task OnAttack(long userId)
    {
        if (await NetworkHandler.TopHonor.TopHonorLeagueAttackDeckAsync() is not { } answer || IsGone) return;
        Honour.SetLeagueUsedDecksResponse(answer);
        Honour.LeagueCurrentOpponentUserId = userId;
        Honour.SetLeagueDeckSetupMode(TopHonorDataManager.LeagueDeckSetupMode.LeagueMode);
        await OpenDeckSetup();
    }

    public Task OnRanking() => OfScene<TopHonorLeagueRankingContent>().OnReqRankingAsync(Data?.TotalUser ?? 0);

    public static Task OnRecord() => OfScene<TopHonorLeagueRecordContent>().OnReqRecordAsync();

    public override void OnEndContent()
    {
        PopupManager.CloseAll();
        DataManager.GameMode.ResetCampaignMode();
    }

    private static List<TopHonorLeagueListItem.ItemData> GetItemDatas(List<TopHonorLeagueOpponent>? opponents) =>
        [.. (opponents ?? []).Select(static (opponent, i) => new TopHonorLeagueListItem.ItemData(opponent, i))];

    public sealed class Info
    {
        public bool IsParticipate { get; set; }

        public long EndAt { get; set; }

        public long TotalUser { get; set; }

        public string StrPoint { get; set; } = "";

        public string StrRank { get; set; } = "";

        public List<TopHonorLeagueListItem.ItemData> ItemDatas { get; set; } = [];
    }
}
