using Game.Data;
using Game.Requests;
using QvApiModels.Campaign;
using QvApiModels.ContentsUnlock;
using QvApiModels.FleaMarket;
using QvApiModels.Hero;
using QvApiModels.Inventory;
using QvApiModels.Member;

namespace Game.Shell.Start;

/// <content>All that the client knows of the player, asked for one after the other: each answer is stored before the next request goes out.</content>
public sealed partial class GameInitializer
{
    private static NetworkHandler Network => Game.NetworkHandler;

    private static DataManager Data => Game.DataManager;

    private async Task ProcessServerData()
    {
        const float From = 0.8f, To = 1;
        Func<Task>[] steps =
        [
            GetContentsUnlock, UserProfile, GetUserAchievement, GetGuildAndUser, GetCurrentClearedStage, GetCurrencyListInfo, GetInventoryListInfo,
            GetFateListInfo, GetHeroesListInfo, GetAp, GetAllHelper,
        ];
        Func<Task>[] features =
        [
            GetStallsInfo, GetFleaMarketAutoCollectInfo, GetEvent, GetAttendance, GetSeasonPass,
            GetChallengeTower, GetTavernGachaList, GetLeagueLobby, GetTopHonorLobby, GetExpeditionList, GetAdvent,
        ];
        steps = [.. steps, .. features.Select(static feature => (Func<Task>)(() => PassOverBreakdown(feature)))];
        Data.BeginDay();
        for (int i = 0; i < steps.Length; i++)
        {
            await steps[i]();
            _introScene.SetProgress(From + ((To - From) * (i + 1) / (steps.Length + 1)));
        }

        // What was new when the player left still is.
        Data.Badge.SetDatas();
    }

    /// <summary>
    /// A feature over which the server breaks down keeps nobody out of all the others. Whoever needs it asks again, and whoever enters it reads
    /// what is wrong.
    /// </summary>
    private static async Task PassOverBreakdown(Func<Task> step)
    {
        var breakdown = new TaskCompletionSource();
        Network.BrokeDown = () => breakdown.TrySetResult();
        try
        {
            await await Task.WhenAny(step(), breakdown.Task);
        }
        finally
        {
            Network.BrokeDown = null;
        }
    }

    private Task GetContentsUnlock() => Answer(done => Data.ContentUnlock.RequestContentsInfoAsync(done));

    private async Task UserProfile() => Data.User.SetProfile((await Answer<MemberLobbyResponse>(Network.Member.GetLobbyAsync)).Profile!);

    private async Task GetUserAchievement()
    {
        await Answer(done => Data.User.OnReqGetAchievementList(done));
        Network.InBackground(Data.League.OnReqLobbyAsync);
    }

    private async Task GetGuildAndUser()
    {
        await Answer(done => Data.Guild.OnReqGetGuildAndUserAsync(done));
        Game.ChatManager.SetGuildChannel();
        Data.Guild.CheckGuildUserAsync();
    }

    /// <summary>Whoever has won nothing yet stands before the first stage.</summary>
    private async Task GetCurrentClearedStage()
    {
        const int FirstChapter = 1;
        var answer = await Answer<StageResponse>(Network.Campaign.GetCurrentClearedStageAsync);
        if (answer.CurrentClearedStage is not { } stage)
        {
            var first = Game.MetaTableManager.CampaignRepository.GetValues().First(static row => row.Chapter == FirstChapter);
            stage = new Stage { StageId = 0, StageNum = first.StageNum, NextStageId = first.Id };
        }

        Data.Campaign.UpdateCampaignStage(stage);
    }

    private async Task GetCurrencyListInfo() => Data.Inventory.SetInventoryCurrencies((await Answer<CurrencyResponse>(Network.Inventory.CurrencyListAsync)).Currencies);

    private async Task GetInventoryListInfo() => Data.Inventory.SetInventoryItems((await Answer<QvApiModels.Inventory.ListResponse>(Network.Inventory.ListAsync)).Items);

    private Task GetFateListInfo() => Answer(done => Data.Hero.SetFateBuffListAsync(done));

    private async Task GetHeroesListInfo()
    {
        var answer = await Answer<ListWithCostumeResponse>(Network.Hero.ListWithCostumeAsync);
        Data.Hero.OnInitialize();
        Data.Hero.SetResponse(answer);
    }

    private Task GetAp() => Answer(done => Data.Ap.RequestInventoryAp(done));

    private async Task GetAllHelper()
    {
        var answer = await Answer<QvApiModels.Helper.AllHelperResponse>(Network.Helper.GetAllHelperAsync);
        Data.Helper.OnInitialize();
        Data.Helper.SetAllHelperResponse(answer);
    }

    private async Task GetStallsInfo() => Data.FleaMarket.SetStallResponse(await Answer<GetStallResponse>(Network.FleaMarket.GetStallsAsync));

    private async Task GetFleaMarketAutoCollectInfo() => Data.FleaMarket.UpdateAutoCollectionInfo(
        Data.FleaMarket.GetStallCount() > 0 ? (await Answer<AutoCollectResponse>(Network.FleaMarket.GetCurrentCollectAsync)).CurrentAutoCollection : null);

    private async Task GetEvent()
    {
        Data.Event.OnInitialize();
        await Answer(done => Data.Event.Begin(done));
    }

    private async Task GetAttendance() =>
        Data.Event.SetAttendanceInfoResponse(await Answer<QvApiModels.Attendance.AttendanceInfoResponse>(static done => _ = Network.Event.AttendanceInfoAsync(done)));

    private Task GetSeasonPass() => Answer(done => Data.Mission.RequestSeasonPass(done));

    private async Task GetChallengeTower()
    {
        if (Data.ContentUnlock.IsOpen(ContentsType.ChallengeTower))
            Data.ChallengeTower.OnLobbyResponse(await Answer<QvApiModels.ChallengeTower.LobbyResponse>(static done => Network.ChallengeTower.GetLobbyAsync(done)));
    }

    private Task GetTavernGachaList() => Answer(done => Data.Tavern.RequestGachaListAsync(done));

    private Task GetLeagueLobby() => Answer<bool>(done => Data.League.OnReqLeagueWarProgress(done));

    private Task GetTopHonorLobby() => Answer<bool>(done => Data.TopHonor.OnReqTopHonorProgress(done));

    private Task GetExpeditionList() => Answer(done => Data.Expedition.OnReqExpeditionProgress(done));

    private Task GetAdvent() => Answer(done => _ = Data.Advent.GetLobbyAsync(done, null));
}
