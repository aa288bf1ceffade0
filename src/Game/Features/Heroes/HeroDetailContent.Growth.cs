using Game.Data;
using Game.Services;
using Game.Ui;
using Game.Ui.Rows.Heroes;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable;
using QvMetaTable.Defines;

namespace Game.Features.Heroes;

/// <content>What levels, promotion and awakening cost and bring. The rules are those of the server.</content>
public sealed partial class HeroDetailContent
{
    /// <summary>What promotion and awakening change.</summary>
    public static readonly StatType[] UpgradeStatTypes = [StatType.Atk, StatType.Def, StatType.Hp, StatType.CriChance, StatType.CriDamage];

    /// <summary>The level to which the next step leads.</summary>
    public int SelectLevel { get; set; }

    /// <summary>Up to which level the hero may rise now.</summary>
    public int MaxLevel => Logics.Growth.GetMaxLevel(Tables, Unit, Row.PromoteCount);

    /// <summary>Whether there is one more promotion.</summary>
    public bool IsPromote => Row.PromoteCount < MaxPromoteCount;

    private static MetaTableService Tables => MetaTableManager.MetaTableService;

    private int MaxPromoteCount => Tables.HeroRepository.MaxPromoteCount(Row.Grade);

    /// <summary>A price beside what the player has of it.</summary>
    public static HeroUpConsumeListItem.HeroUpConsumeListItemData ToCost(Price price, int index) => new()
    {
        Index = index,
        ListItemData = UIUtils.GetRewardData(price.Type, price.Id, 0, index),
        Amount = HeroDataManager.GetSameItemCount(price.Type == RewardType.Currency ? HeroConsumeType.Currency : HeroConsumeType.Item, price.Id),
        NeedAmount = price.Amount,
    };

    public HeroDetailPage.LevelUpState GetLevelupState()
    {
        if (HeroLevel >= MaxLevel) return IsPromote ? HeroDetailPage.LevelUpState.OffPromoteLack : HeroDetailPage.LevelUpState.OffMaxLevelLack;
        if (GetLevelUpConsumes(0) is not { } price) return HeroDetailPage.LevelUpState.None;
        return HeroDataManager.CanPay(price) ? HeroDetailPage.LevelUpState.On : HeroDetailPage.LevelUpState.OffCurrencyLack;
    }

    public HeroDetailPage.AwakenState GetAwakenState()
    {
        if (IsPromote || Logics.Growth.GetAwakenPrice(Tables, Unit) == null) return HeroDetailPage.AwakenState.Disable;
        if (!Unit.CanAwaken) return HeroDetailPage.AwakenState.Off;
        return Row.IsAwaken ? HeroDetailPage.AwakenState.Done : HeroDetailPage.AwakenState.On;
    }

    /// <summary>The price of all levels up to this one, or of the next one alone. Null where there is none.</summary>
    public List<Price>? GetLevelUpConsumes(int nextLevel) =>
        HeroLevel < MaxLevel ? Logics.Growth.GetLevelUpPrice(Tables, Unit, HeroLevel, Math.Max(nextLevel - HeroLevel, 1)) : null;

    /// <summary>The highest level that the player can pay for now.</summary>
    public int GetLevelUpMaxCount()
    {
        int level = HeroLevel;
        while (level < MaxLevel && HeroDataManager.CanPay(GetLevelUpConsumes(level + 1))) level++;
        return level;
    }

    public long GetStatValue(StatType type) =>
        IsAcquiredHero ? DataManager.Hero.GetUnitStat(Row.Id, type) : Util.TotalStat(type, Unit.StatId, 1, 0, 0, 0, 0, 0);

    /// <summary>What a value would be at another level, or after another promotion.</summary>
    public long GetStatValue(StatType type, int level, int promoteCount)
    {
        var (added, share) = Util.EquipStat(type, Unit.EquipWeaponId, Unit.EquipArmorId, Unit.EquipAccessoryId, Owned?.EquipLevels ?? []);
        return GetStatValue(type, level, promoteCount, added, share);
    }

    private long GetStatValue(StatType type, int level, int promoteCount, float equipAdded, float equipShare) =>
        Util.TotalStat(type, Unit.StatId, level, promoteCount, equipAdded, equipShare, DataManager.Hero.GetGlobalBuffValue(type), 0);

    public long[] GetStatValues() => Array.ConvertAll(UpgradeStatTypes, GetStatValue);

    /// <summary>Null when the hero cannot be promoted any more.</summary>
    public HeroDetailHeroUpgrade.HeroUpgradeData? GetHeroUpgradeInfo() =>
        !IsPromote || Logics.Growth.GetPromotePrice(Tables, Unit, Row.PromoteCount) is not { } price ? null
        : new HeroDetailHeroUpgrade.HeroUpgradeData(
            [.. price.Select(ToCost)], HeroLevel, MaxLevel, Logics.Growth.GetMaxLevel(Tables, Unit, Row.PromoteCount + 1), GetStatValues(),
            Array.ConvertAll(UpgradeStatTypes, type => GetStatValue(type, HeroLevel, Row.PromoteCount + 1)));

    public HeroDetailAwaken.AwakenData GetAwakenInfo() => new([.. (Logics.Growth.GetAwakenPrice(Tables, Unit) ?? []).Select(ToCost)], Skills.AwakenSkill);
}
