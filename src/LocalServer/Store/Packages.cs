using LocalServer.Campaign;
using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Store;

/// <summary>The package shop as one player finds it: what is on sale, how often it was bought, and what it brings.</summary>
internal sealed class Packages(Player player)
{
    private const int UnfetchedPartsMail = 8001;
    private const int UnfetchedStepMail = 8002;

    /// <summary>A pass is not sold in its last minutes: paid after its end, it would count for a run that the player has not seen.</summary>
    private const long PaymentTakes = 5 * Calendar.Minute;

    private readonly Call _call = player.Call;
    private readonly PackageState _state = player.State<PackageState>();

    public PackageShopData Get(int id) => _call.Tables.PackageShopRepository.Get(id) ?? throw new Refusal(QvErrorCode.ECS_STORE_NOT_FOUND_PACKAGE_SHOP_DATA);

    /// <summary>The sale that runs now, or null. An offer that was earned begins when it is first asked for, so that none is missed.</summary>
    public Period? SaleOf(PackageShopData package)
    {
        if (LimitPeriod(package) is not { } limit) return null;

        bool followsLimit = package.AppearCondition == AppearCondition.Schedule || IsPass(package);
        Period sale = followsLimit ? limit : Period.Always;
        if (IsPass(package)) sale = sale with { End = sale.End - PaymentTakes };
        if (package.SaleStartDate != default) sale = sale with { Start = Math.Max(sale.Start, Calendar.TimeOf(package.SaleStartDate)) };
        if (package.SaleEndDate != default) sale = sale with { End = Math.Min(sale.End, Calendar.TimeOf(package.SaleEndDate)) };
        if (!sale.Holds(_call.NowMs)) return null;
        if (package.AppearCondition is AppearCondition.None or AppearCondition.Undefined or AppearCondition.Schedule) return sale;

        if (!_state.OfferedAt.TryGetValue(package.Id, out long start))
        {
            if (!IsEarned(package)) return null;
            start = _state.OfferedAt[package.Id] = _call.NowMs;
        }

        var offer = new Period(start, package.SaleMinute > 0 ? Math.Min(sale.End, start + (package.SaleMinute * Calendar.Minute)) : sale.End);
        return offer.Holds(_call.NowMs) ? offer : null;
    }

    /// <summary>The purchases that count against the limit now.</summary>
    public int CountOf(PackageShopData package)
    {
        if (package.PackagePurchaseLimitType == PackagePurchaseLimitType.PerPeriod) return RunningSubscription(package.Id) == null ? 0 : 1;
        if (!_state.Counts.TryGetValue(package.Id, out PackageCount? bought) || LimitPeriod(package) is not { } period) return 0;
        if (bought.Since == period.Start) return bought.Count;

        // A pass holds for one run. When it was paid twice, or between two runs, there is one left for the next.
        int left = bought.Since == 0 ? bought.Count : bought.Count - 1;
        if (left == 0 || !IsPass(package)) return 0;
        _state.Counts[package.Id] = new PackageCount(period.Start, left);
        return left;
    }

    /// <summary>Those whose parts are fetched in the shop, which an update may have left without them.</summary>
    public IEnumerable<Subscription> RunningSubscriptions => _state.Subscriptions.Values.Where(each => _call.NowMs < each.ExpiryAt && IsInShop(each));

    public Subscription? RunningSubscription(int packageId) =>
        _state.Subscriptions.TryGetValue(packageId, out Subscription? subscription) && _call.NowMs < subscription.ExpiryAt ? subscription : null;

    /// <summary>Sends by mail what was paid for and never fetched: from subscriptions that are over or no longer in the shop, and behind the last steps of relays.</summary>
    public void MailUnfetched()
    {
        MailUnfetchedSteps();
        MailUnfetchedParts();
    }

    /// <summary>The result code that forbids buying the package now, or 0.</summary>
    public int ObstacleTo(PackageShopData package)
    {
        if (SaleOf(package) == null) return QvErrorCode.ECS_STORE_INVALID_PACKAGE_PURCHASE_TIME;
        if (IsBoughtOut(package)) return QvErrorCode.ECS_STORE_OVER_PACKAGE_PURCHASE_COUNT;
        bool isNextStep = package.RelayBeforePackageId == 0 || IsBoughtOut(Get(package.RelayBeforePackageId));
        return isNextStep ? 0 : QvErrorCode.ECS_STORE_INVALID_RELAY_BEFORE_PACKAGE_NOT_YET;
    }

    /// <summary>The product numbers that a purchase brings. Null for a custom package unless the picks are one of each group.</summary>
    public List<int>? Compose(PackageShopData package, List<int>? picks)
    {
        List<PackageProductData> products = ProductsOf(package);
        if (package.PackageLayoutType != PackageLayoutType.CustomPackage) return products.ConvertAll(product => product.ProductNum);

        var groups = products.ToLookup(product => product.ChoiceGroupNum);
        bool isWhole = picks?.Count == groups.Count && groups.All(group => group.Count(product => picks.Contains(product.ProductNum)) == 1);
        return isWhole ? picks : null;
    }

    /// <summary>The same for a purchase of which nobody knows the picks any more: the first of each group.</summary>
    public List<int> ComposeUnasked(PackageShopData package) =>
        Compose(package, picks: null) ?? [.. ProductsOf(package).DistinctBy(product => product.ChoiceGroupNum).Select(product => product.ProductNum)];

    public static bool IsPass(PackageShopData package) => package.PackagePurchaseLimitType is PackagePurchaseLimitType.SeasonPass or PackagePurchaseLimitType.EventSeasonPass;

    /// <summary>Counts a purchase that was paid for at this time, and gives its products.</summary>
    public List<RewardItem> Deliver(PackageShopData package, List<int> productNumbers, TransactionReason reason, long paidAt)
    {
        // The season pass raises a cap, which must not work backwards.
        player.Energies.Settle();
        int tripsBefore = SeasonPass.ExtraEnergy(player, SeasonPass.IslandEnergy);
        if (package.PackagePurchaseLimitType == PackagePurchaseLimitType.PerPeriod)
        {
            MailUnfetchedParts();
            if (!_state.Subscriptions.TryGetValue(package.Id, out Subscription? subscription))
                _state.Subscriptions[package.Id] = subscription = new Subscription { ShopId = package.Id };
            subscription.Extend(package, _call.Today);
        }
        else
        {
            MailUnfetchedSteps();
            bool isForRunBefore = IsPass(package) && _call.Realm.Routes.LatePasses.Exists(holds => holds(player, package, paidAt));
            if (!isForRunBefore) _state.Counts[package.Id] = new PackageCount(LimitPeriod(package)?.Start ?? 0, CountOf(package) + 1);
        }

        // What the season pass adds to a day's trips is there on the day on which it is bought, too.
        int trips = SeasonPass.ExtraEnergy(player, SeasonPass.IslandEnergy) - tripsBefore;
        IEnumerable<Goods> goods = ProductsOf(package).Where(product => productNumbers.Contains(product.ProductNum)).Select(GoodsOf);
        return player.Grant(reason, trips > 0 ? [.. goods, Goods.Energy(SeasonPass.IslandEnergy, trips)] : goods).All;
    }

    private bool IsInShop(Subscription subscription) => _call.Tables.PackageShopRepository.Get(subscription.ShopId) != null;

    private void MailUnfetchedParts()
    {
        foreach (Subscription subscription in _state.Subscriptions.Values.ToList())
        {
            if (_call.NowMs < subscription.ExpiryAt && IsInShop(subscription)) continue;
            _state.Subscriptions.Remove(subscription.ShopId);
            if (subscription.PartsLeft > 0) player.Mail.Send(UnfetchedPartsMail, subscription.Parts(subscription.PartsLeft));
        }
    }

    /// <summary>A free step belongs to whoever has bought the one before it, also when the relay has begun anew meanwhile.</summary>
    private void MailUnfetchedSteps()
    {
        foreach (PackageShopData step in _call.Tables.PackageShopRepository.GetValues().Where(each => each is { PriceType: PriceType.Free, RelayBeforePackageId: > 0 }))
        {
            if (!_state.Counts.TryGetValue(step.RelayBeforePackageId, out PackageCount? before) || before.Since == LimitPeriod(step)?.Start) continue;
            if (_state.Counts.TryGetValue(step.Id, out PackageCount? taken) && taken.Since >= before.Since) continue;
            _state.Counts[step.Id] = new PackageCount(before.Since, 1);
            player.Mail.Send(UnfetchedStepMail, [.. ProductsOf(step).Select(GoodsOf)]);
        }
    }

    private bool IsBoughtOut(PackageShopData package) =>
        package.PackagePurchaseLimitType != PackagePurchaseLimitType.None && package.PackagePurchaseCount > 0 && CountOf(package) >= package.PackagePurchaseCount;

    private Period? LimitPeriod(PackageShopData package) => package.PackagePurchaseLimitType switch
    {
        PackagePurchaseLimitType.Daily => Period.OfDay(_call.Today),
        PackagePurchaseLimitType.Weekly => Period.OfWeeks(Calendar.WeekOf(_call.NowMs)),
        PackagePurchaseLimitType.Monthly => Period.OfMonth(Calendar.MonthOf(_call.NowMs)),
        PackagePurchaseLimitType.SeasonPass => SeasonPass.Current(_call)?.Period,
        PackagePurchaseLimitType.EventSeasonPass =>
            _call.Realm.Routes.EventPeriods.Select(periodOf => periodOf(player, package.PackageLayoutReferenceId)).FirstOrDefault(period => period != null),
        _ => Period.Always,
    };

    private bool IsEarned(PackageShopData package) => package.AppearCondition switch
    {
        AppearCondition.UserLevel => player.Level >= package.AppearConditionValue,
        AppearCondition.HeroAcquire => player.Heroes.FindByUnit(package.AppearConditionValue) != null,
        AppearCondition.CampaignStageClear => player.State<CampaignState>().ClearedStageId >= package.AppearConditionValue,
        AppearCondition.HeroFirstPromote => player.Heroes.FindByUnit(package.AppearConditionValue)?.PromoteCount > 0,
        _ => false,
    };

    private List<PackageProductData> ProductsOf(PackageShopData package) => _call.Tables.PackageProductRepository.GetSortByProductListId(package.ProductListId);

    private Goods GoodsOf(PackageProductData product) => product.ProductType switch
    {
        ProductType.AP when product.ProductAmountType == ProductAmountType.APFull =>
            Goods.Energy(product.ProductId, Math.Max(0, player.Energies.Capacity(product.ProductId) - player.Energies.Count(product.ProductId))),
        _ => Goods.Of(product.ProductType, product.ProductId, product.ProductAmount),
    };
}
