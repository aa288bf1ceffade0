using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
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
        Refusal.If(hero.Level == 1, QvErrorCode.ECH_HERO_RESET_LEVEL_INVALID_HERO_LEVEL);
        ResetCostData row = call.Tables.ResetCostRepository.GetResetLevelData(unit.BirthGrade, hero.Level);
        hero.Level = 1;
        return Settle(call, TransactionReason.HeroResetLevel, hero, Logics.Growth.GetResetFee(row), [row]);
    }

    private static HeroResetResponse ResetSkills(Call call, HeroResetSkillLevelRequest request)
    {
        (HeroInventoryUnitWithCostume hero, UnitData unit) = call.Player.Heroes.GetWithUnit(request.SlotId);
        int[] levels = hero.SkillLevels!;
        Refusal.If(levels.Max() == 1, QvErrorCode.ECH_HERO_RESET_SKILL_LEVEL_INVALID_HERO_SKILL_LEVEL);
        ResetCostData row = call.Tables.ResetCostRepository.GetResetSkillData(unit.BirthGrade, unit.ClassType, levels.Sum());
        Array.Fill(levels, 1);
        return Settle(call, TransactionReason.HeroResetSkill, hero, Logics.Growth.GetResetFee(row), [row]);
    }

    private static HeroResetResponse ResetEquipment(Call call, HeroResetEquipmentLevelRequest request)
    {
        (HeroInventoryUnitWithCostume hero, UnitData unit) = call.Player.Heroes.GetWithUnit(request.SlotId);
        int[] levels = hero.EquipLevels!;
        Refusal.If(levels.Max() == 0, QvErrorCode.ECH_HERO_RESET_EQUIPMENT_LEVEL_INVALID_HERO_EQUIPMENT_LEVEL);
        // Each class has three kinds of row, in the order of the pieces.
        CostEnum weapon = Enum.GetValues<CostEnum>()
            .First(kind => kind >= CostEnum.EquipmentResetAttackerWeapon && ResetCostRepository.ToClassType(kind) == unit.ClassType);
        List<ResetCostData> rows =
        [
            .. Enumerable.Range(0, levels.Length).Where(piece => levels[piece] > 0)
                .Select(piece => call.Tables.ResetCostRepository.GetResetEquipmentData(unit.BirthGrade, weapon + piece, levels[piece])),
        ];
        Array.Clear(levels);
        return Settle(call, TransactionReason.HeroResetEquipment, hero, Logics.Growth.GetEquipmentResetFee(call.Tables.ConstantRepository), rows);
    }

    private static HeroResetResponse Settle(Call call, TransactionReason reason, HeroInventoryUnitWithCostume hero, Price fee, List<ResetCostData> refunds)
    {
        foreach (Func<Player, long, int> veto in call.Realm.Routes.HeroResetVetoes)
            if (veto(call.Player, hero.Id) is not 0 and var code) throw new Refusal(code);
        List<RewardItem> paid = call.Player.Pay(reason, Goods.Of(fee));
        Receipt back = call.Player.Grant(reason, refunds.SelectMany(row => row.Acquires)
            .Where(entry => entry.Type != RewardType.Undefined).Select(entry => Goods.Of(entry.Type, entry.Id, entry.Amount)));
        call.Player.Heroes.Refresh();
        return new HeroResetResponse { Hero = hero, Consumes = paid, Acquires = back.All };
    }
}
