using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Heroes;

/// <summary>Levels, promotions, awakening and skills, at the prices of hero_data.</summary>
internal sealed class GrowthFeature : IFeature
{
    private const int SkillLevelOfNote = 3;

    private static readonly (QuestObject Deed, int Level)[] LevelMarks =
        [(QuestObject.HeroLevel50Count, 50), (QuestObject.HeroLevel70Count, 70), (QuestObject.HeroLevel100Count, 100), (QuestObject.HeroLevel120Count, 120)];

    public void Map(Routes routes)
    {
        routes.Map(HeroApi.LevelUp, LevelUp);
        routes.Map(HeroApi.Promote, Promote);
        routes.Map(HeroApi.Awake, Awaken);
        routes.Map(HeroApi.SkillUp, RaiseSkills);
    }

    private static LevelupResponse LevelUp(Call call, LevelupRequest request)
    {
        (HeroInventoryUnitWithCostume hero, UnitData unit) = call.Player.Heroes.GetWithUnit(request.SlotId);
        int before = hero.Level;
        Refusal.If(request.LevelupCount < 1, QvErrorCode.ECH_HERO_NO_LEVEL_UP_OPERATION);
        Refusal.If(request.LevelupCount > Logics.Growth.GetMaxLevel(call.Tables, unit, hero.PromoteCount) - before, QvErrorCode.ECH_HERO_EXCEED_MAX_LEVEL);
        List<RewardItem> paid = call.Player.Pay(TransactionReason.HeroLevelUp, QvErrorCode.ECH_HERO_LEVELUP_INSUFFICIENT_ITEM,
            GoodsOf(Logics.Growth.GetLevelUpPrice(call.Tables, unit, before, request.LevelupCount)));
        hero.Level += request.LevelupCount;
        call.Player.Heroes.Refresh();
        call.Player.Did(QuestObject.HeroLevelUp, request.LevelupCount, unit.Id);
        call.Player.Reached(QuestObject.HeroLevel, hero.Level, unit.Id);
        foreach ((QuestObject deed, int level) in LevelMarks.Where(mark => before < mark.Level && mark.Level <= hero.Level))
            call.Player.Reached(deed, call.Player.Heroes.All.Count(other => other.Level >= level));
        return new LevelupResponse { SlotId = hero.Id, OriginalLevel = before, NewLevel = hero.Level, Consumes = paid, Acquires = [] };
    }

    private static PromoteResponse Promote(Call call, PromoteRequest request)
    {
        (HeroInventoryUnitWithCostume hero, UnitData unit) = call.Player.Heroes.GetWithUnit(request.SlotId);
        Refusal.If(hero.PromoteCount >= call.Tables.HeroRepository.MaxPromoteCount((int)unit.BirthGrade), QvErrorCode.ECH_HERO_PROMOTE_META_NOT_FOUND);
        List<RewardItem> paid = call.Player.Pay(TransactionReason.HeroPromote, QvErrorCode.ECH_HERO_PROMOTE_INSUFFICIENT_ITEM,
            GoodsOf(Logics.Growth.GetPromotePrice(call.Tables, unit, hero.PromoteCount)));
        hero.PromoteCount++;
        call.Player.Heroes.Refresh();
        call.Player.Did(QuestObject.HeroPromote, 1, unit.Id);
        return new PromoteResponse { SlotId = hero.Id, OriginalPromoteCount = hero.PromoteCount - 1, NewPromoteCount = hero.PromoteCount, Consumes = paid, Acquires = [] };
    }

    private static AwakeResponse Awaken(Call call, AwakeRequest request)
    {
        Roster roster = call.Player.Heroes;
        (HeroInventoryUnitWithCostume hero, UnitData unit) = roster.GetWithUnit(request.SlotId);
        Refusal.If(!unit.CanAwaken || hero.IsAwaken, QvErrorCode.EC_INVALID_REQUEST, "The hero cannot awaken, or has already.");
        Refusal.If(hero.PromoteCount < call.Tables.HeroRepository.MaxPromoteCount((int)unit.BirthGrade), QvErrorCode.ECH_HERO_RANK_INVALID_PROMOTE_COUNT);
        List<RewardItem> paid = call.Player.Pay(TransactionReason.HeroAwake, QvErrorCode.ECH_HERO_AWAKE_INSUFFICIENT_ITEM,
            GoodsOf(Logics.Growth.GetAwakenPrice(call.Tables, unit)));
        hero.IsAwaken = true;

        // Whoever had the clothes before gets what a second copy of them is worth everywhere.
        List<RewardItem> inPlace = roster.FindCostume(unit.AwakenCostumeId) == null ? [] : call.Player.Grant(TransactionReason.HeroAwake, Goods.Costume(unit.AwakenCostumeId)).All;
        HeroInventoryCostume costume = roster.FindCostume(unit.AwakenCostumeId) ?? roster.AddCostume(call.Tables.UnitCostumeRepository.GetOrThrow(unit.AwakenCostumeId));
        (hero.CostumeId, hero.CostumeMetaId) = (costume.Id, costume.CostumeMetaId);
        roster.Refresh();
        return new AwakeResponse { SlotId = hero.Id, Consumes = paid, Acquires = inPlace, NewCostumes = [costume] };
    }

    private static SkillUpResponse RaiseSkills(Call call, SkillUpRequest request)
    {
        (HeroInventoryUnitWithCostume hero, UnitData unit) = call.Player.Heroes.GetWithUnit(request.SlotId);
        int[] levels = hero.SkillLevels!, before = [.. levels];
        int total = levels.Sum(level => level - 1);
        Refusal.If(request.SkillUpCount < 1 || request.SkillUpCount > Logics.Growth.GetMaxSkillUps(call.Tables, unit) - total,
            QvErrorCode.ECH_HERO_SKILL_UP_INVALID_VALUE);
        List<RewardItem> paid = call.Player.Pay(TransactionReason.HeroSkillUp, QvErrorCode.ECH_HERO_SKILL_UP_INSUFFICIENT_ITEM,
            GoodsOf(Logics.Growth.GetSkillUpPrice(call.Tables, unit, levels, request.SkillUpCount)));
        for (int step = 1; step <= request.SkillUpCount; step++)
        {
            int cap = Logics.GetSkillLevelCap(unit.BirthGrade, total + step);
            levels[call.Dice.Pick(Logics.GetSkillsToRaise(unit, hero.Level, levels, cap))]++;
        }

        call.Player.Heroes.Refresh();
        call.Player.Did(QuestObject.SkillUp, request.SkillUpCount, unit.Id);
        call.Player.Reached(QuestObject.SkillUp3Level, call.Player.Heroes.All.Sum(other => other.SkillLevels!.Count(level => level >= SkillLevelOfNote)));
        return new SkillUpResponse { SlotId = hero.Id, OriginalSkillLevels = before, NewSkillLevels = levels, Consumes = paid, Acquires = [] };
    }

    private static List<Goods> GoodsOf(List<Price>? price) => price?.ConvertAll(Goods.Of) ?? throw new Refusal(QvErrorCode.ECH_HERO_META_NOT_FOUND);
}
