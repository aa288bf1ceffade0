using LocalServer;
using LocalServer.Campaign;
using LocalServer.Inventory;
using LocalServer.Store;
using LocalServer.Tavern;
using QvApiModels.Endpoints;
using QvApiModels.FleaMarket;
using QvApiModels.Hero;
using QvApiModels.Inventory;
using QvApiModels.Store;
using QvApiModels.Tavern;
using QvMetaTable.Defines;
using ShopKind = QvApiModels.Store.ShopType;

namespace Bench.Lives;

/// <content>What he buys, opens and draws.</content>
internal sealed partial class Life
{
    private const int HeroTickets = 9100016, HelperTickets = 9100017, LegendTickets = 9100018, GuestTickets = 9100010;
    private const int UsualDraw = 4200001, HelperDraw = 1000;
    private const int WithTickets = 1, WithDiamonds = 2;
    private const int DiamondsForTen = 900;
    private const int LeagueCoins = 9100008, ExpeditionCoins = 9100011;

    /// <summary>Whoever has so many times what is on sale needs no more of it.</summary>
    private const int Plenty = 20;

    /// <summary>The price of a hero or a soul stone of five stars.</summary>
    private const int Savings = 1200;

    /// <summary>Of what his troop's next steps lack he spends no more than this on one thing in a shop.</summary>
    private const double ShareOfNeeds = 0.1;
    private const double UsualShare = 0.5;

    private static readonly int[] FreePackages = [1023, 1002, 1005];
    private static readonly ShopKind[] Shops = [ShopKind.Normal, ShopKind.Guild, ShopKind.League, ShopKind.Mileage];

    private void Buy()
    {
        foreach (int package in FreePackages)
        {
            if (IsOnSale(package)) _server.Send(StoreApi.Purchase, new PackagePurchaseRequest { PackageProductId = package, StoreType = StoreType.Android, TransactionId = NewId });
        }

        foreach (int package in _habit.Packages) BuyForMoney(package);
        if (!_server.Look(static player => UnlockFeature.IsOpen(player, ContentsType.Store))) return;
        bool savesCoins = false;
        foreach (var shop in Shops)
        {
            foreach (var stock in (_server.Ask(StoreApi.Display, shop)?.Stocks ?? []).Where(static stock => stock.GoodsAmount > 0).OrderByDescending(static stock => stock.CurrenyAmount))
            {
                if (stock.CurrencyId == ExpeditionCoins && stock.CurrenyAmount > Has(ExpeditionCoins) && _server.Look(player => IsWish(player, stock.GoodsCurrencyId))) savesCoins = true;
                if (stock.CurrencyId == ExpeditionCoins && savesCoins) continue;
                if (Likes(stock)) _server.Send(StoreApi.PurchaseStock, new PurchaseRequest { TransactionId = NewId }, shop, stock.GoodsCurrencyId, stock.ProductSlot);
            }
        }
    }

    private bool IsOnSale(int package) => _server.Look(player => new Packages(player).ObstacleTo(Tables.PackageShopRepository.GetOrThrow(package)) == 0);

    private void BuyForMoney(int package)
    {
        string product = $"package_{package}";
        if (_server.Look(player => new Packages(player).RunningSubscription(package) is { } paid && Calendar.DayOf(paid.ReceiveAt) < player.Call.Today)) _server.Send(StoreApi.PeriodPackageReceive, new PeriodPackageReceiveRequest { ShopId = package, TransactionId = NewId });
        var question = new PurchaseValidateRequest { ShopId = package, StoreType = StoreType.Android, ProductId = product };
        if (!IsOnSale(package) || _server.Send(StoreApi.PurchaseValidateV2, question)?.Validate != true) return;
        string payId = NewId;
        _server.Send(StoreApi.PurchaseCashType, new CashPackagePurchaseRequest
        {
            PackageProductId = package,
            StoreProductId = product,
            StoreType = StoreType.Android,
            PayId = payId,
            Receipt = _server.SignReceipt(payId, product),
            TransactionId = NewId,
        });
    }

    /// <summary>Diamonds are for draws, gold and dust are mostly for his troop, and where he can have new heroes or his troop's soul stones he saves up for them.</summary>
    private bool Likes(Stock stock)
    {
        long purse = Has(stock.CurrencyId);
        return stock.CurrenyAmount <= purse && _server.Look(player => IsUseful(player, stock.GoodsCurrencyId)) && Has(stock.GoodsCurrencyId) < Plenty * stock.GoodsAmount && stock.CurrencyId switch
        {
            Currencies.Gold or Currencies.HeroExp or Currencies.SoulDust =>
                stock.CurrenyAmount <= purse * (!IsShort(stock.CurrencyId) || _server.Look(player => IsWish(player, stock.GoodsCurrencyId)) ? UsualShare : ShareOfNeeds),
            Currencies.Diamonds => stock.GoodsCurrencyId == HeroTickets,
            Currencies.Mileage or LeagueCoins => purse - stock.CurrenyAmount >= Savings || _server.Look(player => IsWish(player, stock.GoodsCurrencyId)),
            _ => true,
        };
    }

    /// <summary>Whether his troop's next steps lack it.</summary>
    private bool IsShort(int id) => _missing.TryGetValue(id, out var need) && !need.IsForReserve;

    /// <summary>A hero whom he lacks, what lets one of his troop grow on, or a box from which he may choose it.</summary>
    private static bool IsWish(Player player, int id) => Tables.UnitRepository.Get(id) != null
        ? player.Heroes.FindByUnit(id) == null
        : Tables.ItemRepository.Get(id)?.PopupType == ItemPopupType.ConsumableSelectBox ? Tables.ConsumableSelectRepository.Get(id).Any(choice => IsWish(player, choice.RewardId))
        : FavouritesOf(player).Any(hero => CanBePromotedBy([id], hero));

    /// <summary>Boxes of soul stones and of legend pieces are, as long as one of his heroes can still be promoted by what is in them.</summary>
    private static bool IsUseful(Player player, int id)
    {
        List<int> things = Tables.ItemRepository.Get(id)?.PopupType switch
        {
            ItemPopupType.ConsumableBox => [.. Tables.ConsumableBoxRepository.Get(id).Select(static thing => thing.RewardId)],
            ItemPopupType.ConsumableSelectBox => [.. Tables.ConsumableSelectRepository.Get(id).Select(static thing => thing.RewardId)],
            _ => [],
        };
        return things.Count == 0 || !things.TrueForAll(static thing => Tables.ItemRepository.Get(thing)?.Category is ItemCategory.SoulStone or ItemCategory.LegendPiece)
            || player.Heroes.All.Any(hero => CanBePromotedBy(things, hero));
    }

    private static bool CanBePromotedBy(List<int> things, HeroInventoryUnit hero) =>
        (things.Contains(Unit(hero).SoulStoneId) || things.Contains(Unit(hero).LegendPieceId))
        && hero.PromoteCount < Tables.HeroRepository.MaxPromoteCount((int)Unit(hero).BirthGrade);

    private void OpenBag()
    {
        var things = _server.Look(static player => player.Bag.ItemStacks.Where(static stack => stack.Value.Count > 0)
            .Select(static stack => (Id: stack.Key, stack.Value.SlotId, stack.Value.Count)).ToList());
        foreach (var (id, slot, count) in things)
        {
            if (Tables.ItemRepository.Get(id) is not { } item) continue;
            int most = (int)Math.Min(count, 10);
            if (item.PopupType == ItemPopupType.ConsumableBox)
                _server.Send(InventoryApi.UseConsumableBox, new UseConsumableBoxRequest { SlotId = slot, Count = most, TransactionId = NewId });
            else if (item.PopupType == ItemPopupType.ConsumableSelectBox)
                Choose(id, slot, most);
            else if (item.ConsumeType is ConsumeType.FastAutoRewardAll or ConsumeType.FastAutoRewardGold or ConsumeType.FastAutoRewardHeroExp or ConsumeType.FastAutoRewardSoulPiece or ConsumeType.FastAutoRewardCustomerGift)
                _server.Send(FleaMarketApi.ItemUseFastCollect, new ItemUseFastAutoCollectRequest { SlotId = slot, ItemId = id, Count = most, TransactionId = NewId });
            else if (item.ConsumeType == ConsumeType.GetCurrency || (item.ConsumeType == ConsumeType.GetApCurrency && IsLow(item.GetCurrencyId)))
                _server.Send(InventoryApi.Use, new UseRequest { SlotId = slot, Count = most, TransactionId = NewId });
        }
    }

    /// <summary>One after the other, as each choice changes what is missing.</summary>
    private void Choose(int box, long slot, int count)
    {
        for (; count > 0; count--)
        {
            _server.Send(InventoryApi.UseConsumableSelectBox, new UseConsumableSelectBoxRequest { SlotId = slot, Count = 1, SelectionList = [ChoiceFrom(box)], TransactionId = NewId });
            _server.Look(FindSteps);
        }
    }

    private bool IsLow(int energy) => _server.Look(player => player.Energies.Count(energy) * 4 < player.Energies.Capacity(energy));

    /// <summary>A hero whom he lacks, then what soonest lets one of his heroes grow on, else what he has the least of.</summary>
    private int ChoiceFrom(int box) => _server.Look(player => Tables.ConsumableSelectRepository.Get(box).OrderBy(choice => Tables.UnitRepository.Get(choice.RewardId) == null || !IsWish(player, choice.RewardId))
        .ThenBy(choice => _missing.GetValueOrDefault(choice.RewardId, (true, long.MaxValue)))
        .ThenBy(choice => choice.Type == ConsumableSelectType.Currency ? player.Bag.Currency(choice.RewardId) : player.Bag.Item(choice.RewardId)).First().RewardNum);

    private void Draw()
    {
        if (!_server.Look(static player => UnlockFeature.IsOpen(player, ContentsType.Tavern))) return;
        var (isSale, guest, legend) = _server.Look(static player =>
        {
            var schedule = new DrawSchedule(player.Call);
            return (schedule.IsHeroSale, schedule.PickUps.OpenSchedules![0], schedule.Legends.OpenSchedules!.OrderBy(pack => !IsWish(player, Tables.LegendGachaTypeRepository.GetOrThrow(pack.Id).UnitId)).First());
        });
        for (int ten = 10; ten > 0; ten -= 9)
        {
            while (Has(HeroTickets) >= ten && DrawHeroes(UsualDraw, WithTickets, ten, isSale)) { }
            while (Has(GuestTickets) >= ten && DrawHeroes(guest.Id, WithTickets, ten, guest.IsSale)) { }
            while (Has(LegendTickets) >= ten && _server.Send(TavernApi.LegendGacha, new LegendGachaRequest { GachaTypeId = legend.Id, CurrencySelect = WithTickets, Amount = ten, IsSale = legend.IsSale }) != null) { }
        }

        while (Has(Currencies.Diamonds) >= DiamondsForTen + ResetFee && DrawHeroes(guest.Id, WithDiamonds, 10, guest.IsSale)) { }
        if (!_server.Look(static player => UnlockFeature.IsOpen(player, ContentsType.TavernHelper))) return;
        bool isHelperSale = _server.Look(static player => new DrawSchedule(player.Call).IsHelperSale);
        while (Has(HelperTickets) > 0)
        {
            int wish = _server.Look(static player => Tables.HelperGachaCustomRepository.GetValues().Select(static row => row.HelperId).OrderBy(player.Heroes.HasHelper).First());
            if (_server.Send(TavernApi.HelperGacha, new HelperGachaRequest { GachaTypeId = HelperDraw, CurrencySelect = WithTickets, Amount = 1, HelperId = wish, IsSale = isHelperSale }) == null) break;
        }
    }

    private bool DrawHeroes(int offer, int payment, int count, bool isSale) =>
        _server.Send(TavernApi.HeroGacha, new HeroGachaRequest { GachaTypeId = offer, CurrencySelect = payment, Amount = count, IsSale = isSale }) != null;
}
