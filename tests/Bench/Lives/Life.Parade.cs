using Game.Battle.Flow;
using Game.Battle.Modes;
using Game.Battle.Units;
using LocalServer.Advent;
using LocalServer.Campaign;
using QvApiModels.Advent;
using QvApiModels.Endpoints;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Bench.Lives;

/// <content>The parade: its scouting, one march after the other as long as there are invitations, and its two shops.</content>
internal sealed partial class Life
{
    private const int Invitation = 9100025, Token = 9100007, AncientCoin = 9100013;

    /// <summary>Whoever was beaten by a float or has attacked the leader goes on in another sitting, when his heroes have rested.</summary>
    private bool _isParadeOver;

    private void VisitParade()
    {
        _isParadeOver = false;
        if (!_server.Look(static player => UnlockFeature.IsOpen(player, ContentsType.Advent))) return;
        _server.Send(HelperApi.GetLobby, new AdventLobbyRequest { TransactionId = NewId });
        foreach (int lobby in _server.Look(static player => Parade.Of(player).ConvertAll(static parade => parade.Season.Row.Id))) VisitParade(lobby);
    }

    private void VisitParade(int lobby)
    {
        var (quests, hasReward, products) = _server.Look(player =>
        {
            var parade = Parade.Find(player, lobby)!;
            var shop = Tables.AdventShopRepository.GetOrThrow(parade.Season.Row.ShopId);
            return (parade.Scouting.Current is { } quest && quest.QuestScore >= quest.QuestObjectValue ? quest.QuestId : 0, parade.WaitingRewards.Count > 0,
                Tables.AdventShopProductRepository.GetValues().Where(product => product.GroupNum == shop.ProductGroupNum || product.PriceId == AncientCoin).OrderByDescending(static product => product.PriceValue).ToList());
        });
        if (quests != 0) _server.Send(HelperApi.GetScoutingQuestReward, new AdventScoutingQuestRewardRequest { AdventLobbyId = lobby, QuestId = quests, TransactionId = NewId });
        if (hasReward) _server.Send(HelperApi.GetSeasonRewards, new AdventSeasonRewardsRequest { AdventLobbyId = lobby, TransactionId = NewId });
        if (products.Find(product => product is { PriceId: Token, GoodsType: RewardType.Hero } && _server.Look(player => IsWish(player, product.GoodsId))) is { } guest)
            products.RemoveAll(product => product.PriceId == Token && product != guest);
        foreach (var product in products)
        {
            while (product.PriceId is Token or AncientCoin && Has(product.PriceId) >= product.PriceValue && (product.GoodsExchangeCount == 0 || IsLeft(lobby, product)))
            {
                bool isBought = product.PriceId == Token
                    ? _server.Send(HelperApi.AdventShopPurchase, new AdventShopPurchaseReqeust { AdventLobbyId = lobby, ProductId = product.Id, TransactionId = NewId }) != null
                    : _server.Send(HelperApi.AncientShopPurchase, new AncientShopPurchaseRequest { ProductId = product.Id, TransactionId = NewId }) != null;
                if (!isBought) break;
            }
        }
    }

    private bool IsLeft(int lobby, AdventShopProductData product) => _server.Look(player =>
        (product.PriceId == Token ? Parade.Find(player, lobby)!.Progress.Purchases : player.State<AdventProgress>().CoinPurchases).GetValueOrDefault(product.Id) < product.GoodsExchangeCount);

    private bool March()
    {
        if (_isParadeOver || !_server.Look(static player => UnlockFeature.IsOpen(player, ContentsType.Advent))) return false;
        int lobby = _server.Look(static player => Parade.Of(player).Find(static parade => parade.Season.AdmitsEntries)?.Season.Row.Id ?? 0);
        if (lobby == 0) return false;
        var troop = Troop();
        long power = Power(troop);
        if (_server.Look(player => Parade.Find(player, lobby)!.Progress.March) is not { } march)
        {
            if (Has(Invitation) == 0) return false;
            int operation = _server.Look(player => Parade.Find(player, lobby)!.Progress.Offers.Select(Tables.AdventOperationRepository.GetOrThrow)
                .OrderBy(static offer => offer.RecommendPower).Aggregate((best, offer) => offer.RecommendPower <= power ? offer : best).Id);
            return _server.Send(HelperApi.SelectOperation, new SelectOperationRequest { AdventLobbyId = lobby, OperationId = operation, TransactionId = NewId }) != null;
        }

        int level = Tables.AdventOperationRepository.GetOrThrow(march.OperationId).MobLv;
        var deck = new Deck { HeroIds = troop.ConvertAll(static hero => hero.Id) };
        int field = march.FieldIds.Except(march.ClearedFieldIds).FirstOrDefault();
        if (field == 0) return AttackLeader(lobby, march.OperationId, deck);
        if (_server.Send(HelperApi.PrepareField, new AdventFieldPrepareRequest { AdventLobbyId = lobby, FieldId = field, Deck = deck, TransactionId = NewId }) == null) return false;
        var fight = Fight<AdventFieldStageManager>(troop, (battle, heroes) => battle.Initialize(field, level, lobby, march.OperationId, heroes));
        _server.Send(HelperApi.ResultField, new AdventFieldResultRequest { AdventLobbyId = lobby, FieldId = field, IsClear = fight.IsWon, Deck = deck, TransactionId = NewId });
        _isParadeOver = !fight.IsWon;
        return fight.IsWon;
    }

    private bool AttackLeader(int lobby, int operation, Deck deck)
    {
        _isParadeOver = true;
        if (_server.Ask(HelperApi.GetField, lobby)?.BossRaid is not { } raid) return false;
        if (_server.Send(HelperApi.PrepareRaid, new AdventRaidPrepareRequest { AdventLobbyId = lobby, AdventBossListId = raid.BossListId, Deck = deck, TransactionId = NewId }) == null) return false;
        var report = new AdventRaidResultRequest { AdventLobbyId = lobby, BossListId = raid.BossListId, BossId = raid.BossId, Level = raid.Level, Hp = raid.CurrentHp, TransactionId = NewId };
        int turns = 0;
        Fight<AdventRaidStageManager>(Troop(), (battle, heroes) => battle.Initialize(raid, lobby, operation, heroes), battle =>
        {
            var boss = (AdventRaidBoss)battle.TeamManager.GetUnits(TeamType.Field)[0];
            turns = battle.BattleLog.GetTurn(ExtractType.Total);
            (report.IsClear, report.BossId, report.Level, report.Hp) = (boss.IsBeaten, boss.Row.Id, boss.Level, boss.CurrentHp);
            report.PuzzleDamage = battle.BattleLog.Get(ExtractType.Total, boss.UId, LogValue.TakeNrmDeltaHp);
            report.SkillDamage = battle.BattleLog.Get(ExtractType.Total, boss.UId, LogValue.TakeSkillDeltaHp);
            report.Combo = battle.BattleLog.GetCombo(ExtractType.Total);
        });

        // The game reports each turn, and the server believes no more damage than so many turns can do.
        for (int turn = 1; turn < turns; turn++)
        {
            _server.Send(HelperApi.UpdateRaid, new AdventRaidUpdateRequest
            {
                AdventLobbyId = lobby,
                BossListId = raid.BossListId,
                BossId = raid.BossId,
                Level = raid.Level,
                Hp = raid.CurrentHp,
                PuzzleDamage = turn,
                Combo = 1,
            });
        }

        _server.Send(HelperApi.ResultRaid, report);
        return false;
    }
}
