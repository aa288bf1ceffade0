using Game.Shell;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using Kind = Game.Ui.Rows.Rewards.RewardListItem.RewardType;
using Reward = Game.Ui.Rows.Rewards.RewardListItem.RewardListItemData;

namespace Game.Ui;

/// <content>Rewards as rows show them, from each of the forms in which they come.</content>
public static partial class UIUtils
{
    /// <summary>Null for what the tables do not know, and for clothes that every hero has.</summary>
    public static Reward? GetRewardData(Kind kind, int id, int amount, int index, TransactionItemType reasonType, int reasonId)
    {
        var tables = GameService.Instance.MetaTableManager;
        return kind switch
        {
            Kind.Currency => new CurrencyListItem.CurrencyListItemData(index, id, amount, reasonType, reasonId),
            Kind.Item => tables.ItemRepository.Get(id)?.Category switch
            {
                null => null,
                ItemCategory.Boost => new HelperBattleBoostListItem.HelperBattleBoostListItemData(index, id, amount),
                ItemCategory.SoulStone => GetRewardData(Kind.SoulStone, id, amount, index, reasonType, reasonId),
                ItemCategory.UserFlag => GetRewardData(Kind.UserFlag, id, amount, index, reasonType, reasonId),
                ItemCategory.UserTitle => GetRewardData(Kind.UserTitle, id, amount, index, reasonType, reasonId),
                ItemCategory.UserFrame => GetRewardData(Kind.UserFrame, id, amount, index, reasonType, reasonId),
                ItemCategory.LegendPiece => GetRewardData(Kind.LegendPiece, id, amount, index, reasonType, reasonId),
                _ => new ItemListItem.ItemListItemData(index, id, amount),
            },
            Kind.Hero => new RewardHeroListItem.RewardHeroListItemData(index, id, amount),
            Kind.SoulStone => new SoulstoneListItem.SoulstoneListItemData(index, id, amount, reasonType, reasonId),
            Kind.HelperPortrait => new HelperPortraitListItem.HelperPortraitListItemData(index, id) { Amount = 1 },
            Kind.HelperBattleBoost => new HelperBattleBoostListItem.HelperBattleBoostListItemData(index, id, amount),
            Kind.HeroCostume when tables.UnitCostumeRepository.Get(id) is { CostumeType: not CostumeType.Normal } =>
                new RewardHeroCostumeListItem.ItemData(index, id, amount, reasonType, reasonId),
            Kind.UserFlag => new RewardUserFlagListItem.ItemData(index, id, reasonType, reasonId),
            Kind.UserTitle => new RewardUserTitleListItem.ItemData(index, id, reasonType, reasonId),
            Kind.UserFrame => new RewardUserFrameListItem.ItemData(index, id, reasonType, reasonId),
            Kind.LegendPiece => new LegendPieceListItem.ItemData(index, id, amount, reasonType, reasonId),
            _ => null,
        };
    }

    public static Reward? GetRewardData(ProductType type, int id, int amount, int index) => Plain(
        type switch
        {
            ProductType.Currency or ProductType.AP => Kind.Currency,
            ProductType.Helper => Kind.HelperPortrait,
            ProductType.Hero => Kind.Hero,
            ProductType.HeroCostume => Kind.HeroCostume,
            _ => Kind.Item,
        },
        id, amount, index);

    /// <summary>What is in a package. There energy may also come as an item that is used up for it.</summary>
    public static Reward? GetRewardData(PackageProductData product) =>
        (product.ProductType == ProductType.AP ? Plain(Kind.Item, product.ProductId, product.ProductAmount, 0) : null)
        ?? GetRewardData(product.ProductType, product.ProductId, product.ProductAmount, 0);

    public static Reward? GetRewardData(RewardType type, int id, int amount, int index) => Plain(KindOf(type), id, amount, index);

    public static Reward? GetRewardData(ConsumableSelectType type, int id, int amount, int index) => Plain(KindOf(type), id, amount, index);

    public static Reward? GetRewardData(ExpeditionRewardType type, int id, int amount, int index) => Plain(KindOf(type), id, amount, index);

    public static Reward? GetRewardData(TransactionItemType type, int id, int amount, int index) =>
        Plain(type == TransactionItemType.Undefined ? Kind.Item : KindOf(type), id, amount, index);

    public static Reward? GetReward(RewardItem reward) => GetRewardData(
        reward.Type == TransactionItemType.Undefined ? Kind.Item : KindOf(reward.Type), reward.MetaId, Narrow(reward.Amount), 0, reward.ReasonType, reward.ReasonMetaId);

    /// <summary>What the server gave. Bought and free diamonds are one reward.</summary>
    public static List<Reward> GetRewardList(List<RewardItem>? rewards)
    {
        var rows = new List<Reward>();
        Reward? diamonds = null;
        int index = 0;
        foreach (var reward in rewards ?? [])
        {
            if (reward.Type == TransactionItemType.Undefined) continue;
            bool isDia = reward is { Type: TransactionItemType.Currency, MetaId: Data.InventoryDataManager.CashDiaId or Data.InventoryDataManager.FreeDiaId };
            if (isDia && diamonds != null)
            {
                diamonds.Amount = Narrow(diamonds.Amount + reward.Amount);
                continue;
            }

            var row = GetRewardData(KindOf(reward.Type), reward.MetaId, Narrow(reward.Amount), index++, reward.ReasonType, reward.ReasonMetaId);
            if (row == null) continue;
            if (isDia) diamonds = row;
            rows.Add(row);
        }

        return rows;
    }

    /// <summary>Out of many boxes, and with many levels, the same coins come many times. Nobody should have to add them up.</summary>
    public static List<RewardItem> SumUp(List<RewardItem> gained) =>
    [
        .. gained.GroupBy(static item => item.Type == TransactionItemType.Currency ? (object)item.MetaId : item)
            .Select(static same => same.Skip(1).Any()
                ? new RewardItem { Type = TransactionItemType.Currency, MetaId = same.First().MetaId, Amount = same.Sum(static item => item.Amount) }
                : same.First()),
    ];

    /// <summary>Everything that a reward of the tables brings. Each kind counts from 0.</summary>
    public static List<Reward> GetRewardItemDatas(int rewardId)
    {
        if (rewardId < 1) return [];
        var rewards = GameService.Instance.MetaTableManager.RewardCustomRepository;
        return
        [
            .. RowsOf(Kind.Currency, [.. rewards.GetCurrencies(rewardId), .. rewards.GetUserExps(rewardId)]),
            .. RowsOf(Kind.Hero, rewards.GetUnits(rewardId)),
            .. RowsOf(Kind.HeroCostume, rewards.GetCostumes(rewardId)),
            .. RowsOf(Kind.Item, rewards.GetItems(rewardId)),
            .. RowsOf(Kind.HelperPortrait, rewards.GetHelpers(rewardId)),
        ];
    }

    /// <summary>The one thing that stands for a whole reward.</summary>
    public static Reward? GetMainRewardItemData(int rewardId, int index)
    {
        if (rewardId < 1) return null;
        var rewards = GameService.Instance.MetaTableManager.RewardCustomRepository;
        Kind? kind = rewards switch
        {
            _ when rewards.IsCurrencyMainReward(rewardId) => Kind.Currency,
            _ when rewards.IsUnitMainReward(rewardId) => Kind.Hero,
            _ when rewards.IsHeroCostumeMainReward(rewardId) => Kind.HeroCostume,
            _ when rewards.IsHelperMainReward(rewardId) => Kind.HelperPortrait,
            _ when rewards.IsItemMainReward(rewardId) => Kind.Item,
            _ => null,
        };
        if (kind == null) return null;
        var (id, amount) = rewards.GetMainRewardItem(rewardId);
        return Plain(kind.Value, id, amount, index);
    }

    /// <summary>The value of that name, or the type's zero.</summary>
    public static T ToEnum<T>(string? name) where T : struct, Enum => name != null && Enum.IsDefined(typeof(T), name) ? Enum.Parse<T>(name) : default;

    private static Reward? Plain(Kind kind, int id, int amount, int index) => GetRewardData(kind, id, amount, index, TransactionItemType.None, 0);

    private static IEnumerable<Reward> RowsOf(Kind kind, List<(int Id, int Amount)> things) =>
        things.Select((thing, index) => Plain(kind, thing.Id, thing.Amount, index)).OfType<Reward>();

    /// <summary>Kinds go by the same names everywhere, but for helpers. What has no name among the rewards is money.</summary>
    private static Kind KindOf<T>(T source) where T : struct, Enum => source.ToString() is var name && name == "Helper" ? Kind.HelperPortrait : ToEnum<Kind>(name);

    private static int Narrow(long amount) => (int)Math.Min(amount, int.MaxValue);
}
