/*
 * Resets a hero's level, skills or equipment to its starting value and settles the cost. Each
 * endpoint looks up the hero with its unit, has Logics.Resets work out fee and refund from the
 * present levels, overwrites those levels and hands over to Settle. Settle asks the vetoes, takes
 * the fee, grants the refund and refreshes the roster, so the three endpoints differ only in what
 * they measure and clear.
 */
using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Tables;

namespace LocalServer.Heroes;

/// <summary>Starting a hero's level, skills or equipment afresh, for a fee, with most of what was spent coming back.</summary>
internal sealed class ResetFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(HeroApi.HeroResetLevel, ResetLevel);
        routes.Map(HeroApi.HeroResetSkillLevel, ResetSkills);
        routes.Map(HeroApi.HeroResetEquipmentLevel, ResetEquipment);
    }

    private static HeroResetResponse ResetLevel(Call call, HeroResetLevelRequest request)
    {
        (HeroInventoryUnitWithCostume hero, UnitData unit) = call.Player.Heroes.GetWithUnit(request.SlotId);
        // The refund is reckoned from the old level, so this must come before the level is
        // overwritten. A null result means there is nothing valid to reset and becomes a refusal.
        HeroReset reset = Logics.Resets.OfLevel(call.Tables, unit, hero.Level) ?? throw new Refusal(QvErrorCode.ECH_HERO_RESET_LEVEL_INVALID_HERO_LEVEL);
        hero.Level = 1;
        return Settle(call, TransactionReason.HeroResetLevel, hero, reset);
    }

    private static HeroResetResponse ResetSkills(Call call, HeroResetSkillLevelRequest request)
    {
        (HeroInventoryUnitWithCostume hero, UnitData unit) = call.Player.Heroes.GetWithUnit(request.SlotId);
        HeroReset reset = Logics.Resets.OfSkills(call.Tables, unit, hero.SkillLevels!) ?? throw new Refusal(QvErrorCode.ECH_HERO_RESET_SKILL_LEVEL_INVALID_HERO_SKILL_LEVEL);
        Array.Fill(hero.SkillLevels!, 1);
        return Settle(call, TransactionReason.HeroResetSkill, hero, reset);
    }

    private static HeroResetResponse ResetEquipment(Call call, HeroResetEquipmentLevelRequest request)
    {
        (HeroInventoryUnitWithCostume hero, UnitData unit) = call.Player.Heroes.GetWithUnit(request.SlotId);
        HeroReset reset = Logics.Resets.OfEquipment(call.Tables, unit, hero.EquipLevels!) ?? throw new Refusal(QvErrorCode.ECH_HERO_RESET_EQUIPMENT_LEVEL_INVALID_HERO_EQUIPMENT_LEVEL);
        // Equipment starts at 0, unlike skills, which start at 1.
        Array.Clear(hero.EquipLevels!);
        return Settle(call, TransactionReason.HeroResetEquipment, hero, reset);
    }

    private static HeroResetResponse Settle(Call call, TransactionReason reason, HeroInventoryUnitWithCostume hero, HeroReset reset)
    {
        // A veto returns 0 to agree; the first other number becomes the code of the refusal,
        // before anything is paid or granted.
        foreach (Func<Player, long, int> veto in call.Realm.Routes.HeroResetVetoes)
            if (veto(call.Player, hero.Id) is not 0 and var code) throw new Refusal(code);
        // The fee is taken before the refund is granted, so the refund is not yet in the bag to
        // help pay for it.
        List<RewardItem> paid = call.Player.Pay(reason, Goods.Of(reset.Fee));
        Receipt back = call.Player.Grant(reason, reset.Refund.Select(Goods.Of));
        // The changed levels alter battle power. The hero is the stored record itself, so the
        // response below carries the new power.
        call.Player.Heroes.Refresh();
        return new HeroResetResponse { Hero = hero, Consumes = paid, Acquires = back.All };
    }
}
