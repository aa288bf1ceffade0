using LocalServer.Campaign;
using LocalServer.Events;
using LocalServer.Expedition;
using LocalServer.FleaMarket;
using QvApiModels.Attendance;
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvApiModels.Event;
using QvApiModels.Expedition;
using QvApiModels.Expedition.Enums;
using QvApiModels.FleaMarket;
using QvApiModels.Mission;
using QvMetaTable.Defines;
using WireEventType = QvApiModels.Event.Enums.EventType;

namespace Bench.Lives;

/// <content>What he only has to fetch: post, calendar, events, missions, the market's takings and expeditions.</content>
internal sealed partial class Life
{
    private void CollectGifts()
    {
        if (_server.Ask(HelperApi.AttendanceInfo) is { } calendar)
        {
            int group = Tables.EventMonthlyAttendanceRepository.GetOrThrow(calendar.AttendanceId).RewardGroupNum;
            List<int> due = [.. Tables.EventMonthlyAttendanceRewardRepository.GetRewardGroupDatas(group)
                .Where(day => day.Day <= calendar.AttendanceCnt && !calendar.AttendanceRewardIds!.Contains(day.Id)).Select(static day => day.Id)];
            if (due.Count > 0) _server.Send(HelperApi.AttendanceRewardRecv, new AttendanceRewardRecvRequest { RecvIds = due });
        }

        CollectEvents();
        if (_server.Look(static player => LocalServer.Missions.SeasonProgress.Find(player)?.MissionsDue(QuestType.SeasonPassDailyQuest).Any() == true))
            _server.Send(MissionApi.ReceiveDailyMissionReward, new ReceiveMissionRewardRequest { GetAll = true, TransactionId = NewId });
        if (_server.Look(static player => LocalServer.Missions.SeasonProgress.Find(player)?.MissionsDue(QuestType.SeasonPassSeasonQuest).Any() == true))
            _server.Send(MissionApi.ReceiveMissionReward, new ReceiveMissionRewardRequest { GetAll = true, TransactionId = NewId });
        if (_server.Look(static player => LocalServer.Missions.SeasonProgress.Find(player) is { } pass && (pass.Steps.Any(pass.Track.IsDue) || pass.RepeatsDue > 0)))
            _server.Send(MissionApi.ReceiveSeasonPassReward, new ReceiveSeasonPassRewardRequest { GetAll = true, TransactionId = NewId });
        while (_server.Ask(MissionApi.GetAchievementList)?.Achievements?.Find(static each => each is { Achieved: true, Rewarded: false }) is { } done)
            _server.Send(MissionApi.ReceiveAchievementReward, new AchievementRewardReceiveRequest { Id = done.Id, TransactionId = NewId });
        if (_server.Ask(PostboxApi.List)?.List is { Count: > 0 }) _server.Ask(PostboxApi.ReceiveMany);
    }

    private void CollectEvents()
    {
        var events = _server.Look(static player => new EventBook(player).All().ConvertAll(static running => (
            running.Type, running.Group, Shop: running.Row.TradeShopGroupNum,
            Goals: running.Goals.FindAll(running.IsDue).ConvertAll(static goal => goal.Id),
            Steps: running.Run.Pass is { } pass ? running.Steps.Where(pass.IsDue).Select(static step => step.Id).ToList() : [])));
        foreach (var (type, group, shop, goals, steps) in events)
        {
            var wireType = (WireEventType)type;
            if (type == EventType.ChoiceGroup && Tables.EventChoiceGroupRepository.GetValues().FirstOrDefault(pick => pick.ChoiceGroup == group) is { } partner
                && _server.Look(player => player.State<CampaignState>().ClearedStageId >= partner.EventUnlockValue))
                _server.Send(MissionApi.SetEventCheckPoint, new Request.EventCheckPointRequest { EventType = (WireEventType)partner.EventType, GroupNum = partner.GroupNum });
            if (goals.Count > 0)
                _server.Send(MissionApi.ReceiveEventReward, new Request.ReceiveEventRewardRequest { EventType = wireType, GroupNum = group, MetaId = goals, TransactionId = NewId }, wireType);
            if (steps.Count > 0)
                _server.Send(MissionApi.ReceiveEventSeasonPassReward, new Request.ReceiveEventSeasonPassRewardRequest { GroupNum = group, MetaId = steps, TransactionId = NewId });
            if (EventRules.IsTrade(type)) Swap(group, shop);
        }
    }

    /// <summary>The dearest first, as long as his coins last. Clothes make nobody stronger.</summary>
    private void Swap(int group, int shop)
    {
        var bought = (_server.Ask(MissionApi.GetUserTradeShop, group)?.EventTradeShopProducts ?? []).ToDictionary(static article => article.MetaId, static article => article.Count);
        foreach (var article in (Tables.EventTradeShopRepository.GetGroupDatas(shop) ?? []).Where(static article => article.ProductType != ProductType.HeroCostume)
            .OrderByDescending(static article => article.TradeAmount))
        {
            for (int count = bought.GetValueOrDefault(article.Id); count < article.TradeMaxAmount && Has(article.TradeCurrencyId) >= article.TradeAmount; count++)
                _server.Send(MissionApi.Trade, new Request.EventTradeShopPurchaseRequest { GroupNum = group, MetaId = article.Id, TransactionId = NewId });
        }
    }

    private long Has(int currencyId) => _server.Look(player => player.Bag.Currency(currencyId));

    private void KeepMarket()
    {
        if (!_server.Look(static player => UnlockFeature.IsOpen(player, ContentsType.FleaMarket))) return;
        var wanted = _server.Look(static player => Tables.FleaMarketStallRepository.GetValues().Where(stall => !new Market(player).Owns(stall)
            && QvCore.Logics.Logics.Unlocks.CanBuy(stall, player.Level, player.State<CampaignState>().ClearedStageId)
            && player.Bag.Currency(stall.BuyCurrencyId) >= stall.BuyCurrencyAmount).Select(static stall => stall.Id).ToList());
        foreach (int stall in wanted)
        {
            _server.Ask(FleaMarketApi.PurchaseStall, stall);
            _server.Ask(FleaMarketApi.SetMainStall, stall);
        }

        _server.Send(FleaMarketApi.FinishCollect, new AutoCollectFinishRequest { TransactionId = NewId });
        _server.Ask(FleaMarketApi.StartCollect);
        if (_server.Ask(FleaMarketApi.GetFastCollect)?.TodayFastAutoRewardCount == 0) _server.Send(FleaMarketApi.FastCollect, new FastAutoCollectRequest { TransactionId = NewId });
    }

    /// <summary>Heroes and helpers who are at home go on every errand that they can fill.</summary>
    private void SendExpeditions()
    {
        if (!_server.Look(static player => UnlockFeature.IsOpen(player, ContentsType.Expedition))) return;
        long now = _server.GetUtcNow().ToUnixTimeSeconds();
        foreach (var home in (_server.Ask(ExpeditionApi.List)?.ExpeditionSlots ?? []).Where(slot => slot.State == ExpeditionState.Expedition && slot.ExpeditionExpireTime <= now))
            _server.Send(ExpeditionApi.Done, new ExpeditionDoneRequest { SlotId = home.SlotId });
        foreach (var slot in (_server.Ask(ExpeditionApi.List)?.ExpeditionSlots ?? []).Where(static slot => slot.State == ExpeditionState.Ready))
        {
            var errand = Tables.ExpeditionRepository.GetOrThrow(slot.ExpeditionMetaId);
            var (heroes, helpers) = _server.Look(player =>
            {
                var away = player.State<ExpeditionBoard>().Slots;
                return (player.Heroes.All.OrderBy(static hero => hero.Level).Select(static hero => hero.UnitMetaId).Where(id => !away.Exists(other => other.HeroMetaIds!.Contains(id))).Take(errand.RequiredHeroAmount).ToList(),
                    player.Heroes.Helpers.Where(id => !away.Exists(other => other.Helpers!.Contains(id))).Take(errand.RequiredHelperAmount).ToList());
            });
            if (heroes.Count == errand.RequiredHeroAmount && helpers.Count == errand.RequiredHelperAmount)
                _server.Send(ExpeditionApi.Start, new ExpeditionStartRequest { SlotId = slot.SlotId, HeroMetaIds = heroes, HelperIds = helpers });
        }
    }
}
