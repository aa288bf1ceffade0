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

/// <summary>A hero's three pieces of equipment: reinforcing them, and the passive skill that a piece gains beyond the release level.</summary>
internal sealed class GearFeature : IFeature
{
    private const long OfferHolds = Calendar.Day;
    private static readonly QuestObject[] LevelDeeds = [QuestObject.EquipWeaponLevel, QuestObject.EquipArmorLevel, QuestObject.EquipAccessoryLevel];

    public void Map(Routes routes)
    {
        routes.Map(HeroApi.EquipLevelUp, Reinforce);
        routes.Map(HeroApi.LockEquipPassiveSkill, Lock);
        routes.Map(HeroApi.ChangeEquipPassiveSkill, Offer);
        routes.Map(HeroApi.ConfirmEquipPassiveSkill, Decide);
    }

    private static EquipLevelupResponse Reinforce(Call call, EquipLevelupRequest request)
    {
        (HeroInventoryUnitWithCostume hero, UnitData unit) = call.Player.Heroes.GetWithUnit(request.SlotId);
        int piece = IndexOf(request.EquipPosition), before = hero.EquipLevels![piece];
        EquipmentReinforceData step = call.Tables.EquipmentReinforceRepository.GetOrThrow(Logics.EquipmentIds(unit, hero.EquipLevels, call.Tables.EquipmentLvRepository)[piece]);
        List<Price> price = Logics.Growth.GetReinforcePrice(step);
        Refusal.If(price.Count == 0, QvErrorCode.ECH_HERO_EXCEED_MAX_LEVEL);
        List<RewardItem> paid = call.Player.Pay(TransactionReason.HeroEquipLevelUp, QvErrorCode.ECH_HERO_EQUIP_LEVEL_UP_INSUFFICIENT_ITEM, price.Select(Goods.Of));
        hero.EquipLevels[piece]++;
        // A piece that was reset has kept its passive skill.
        if (before >= ReleaseLevel(call) && hero.PassiveSkillIds![piece] == 0) hero.PassiveSkillIds[piece] = DrawPassive(call, piece);
        call.Player.Heroes.Refresh();
        call.Player.Did(QuestObject.EquipUpgradeTry, 1, unit.Id);
        call.Player.Reached(LevelDeeds[piece], before + 1, unit.Id);
        return new EquipLevelupResponse
        {
            SlotId = hero.Id,
            EquipPosition = request.EquipPosition,
            OriginalLevel = before,
            NewLevel = before + 1,
            PassiveSkillId = hero.PassiveSkillIds![piece],
            Consumes = paid,
            Acquires = [],
        };
    }

    private static LockEquipPassiveSkillResponse Lock(Call call, LockEquipPassiveSkillRequest request)
    {
        HeroInventoryUnitWithCostume hero = call.Player.Heroes.Get(request.SlotId);
        hero.PassiveSkillLockedFlags![PieceWithPassive(hero, request.EquipPosition)] = request.Locked;
        return new LockEquipPassiveSkillResponse { SlotId = hero.Id, EquipPosition = request.EquipPosition, Locked = request.Locked };
    }

    private static ChangeEquipPassiveSkillResponse Offer(Call call, ChangeEquipPassiveSkillRequest request)
    {
        HeroInventoryUnitWithCostume hero = call.Player.Heroes.Get(request.SlotId);
        int piece = PieceWithPassive(hero, request.EquipPosition);
        Refusal.If(hero.PassiveSkillLockedFlags![piece], QvErrorCode.EC_INVALID_REQUEST, "The passive skill is locked.");
        List<RewardItem> paid = call.Player.Pay(TransactionReason.HeroEquipPassiveSkill, QvErrorCode.ECH_HERO_CHANGE_EQUIP_PASSIVE_SKILL_INSUFFICIENT_ITEM,
            Logics.Growth.GetReinforcePrice(call.Tables.EquipmentReinforceRepository.GetPassiveChangeData()!).Select(Goods.Of));
        PassiveOffer offer = call.Player.State<PassiveOffer>();
        // Whoever pays to draw again has turned the last offer down.
        int refused = offer.StandsFor(hero, piece, call.NowMs) ? offer.SkillId : 0;
        (offer.SlotId, offer.Piece, offer.SkillId, offer.ExpiresAt) = (hero.Id, piece, DrawPassive(call, piece, hero.PassiveSkillIds![piece], refused), call.NowMs + OfferHolds);
        return new ChangeEquipPassiveSkillResponse
        {
            SlotId = hero.Id,
            EquipPosition = request.EquipPosition,
            NewPassiveSkillId = offer.SkillId,
            ExpiresAtSeconds = offer.ExpiresAt / Calendar.Second,
            CurrentTime = call.NowMs / Calendar.Second,
            Consumes = paid,
            Acquires = [],
        };
    }

    /// <summary>An offer that is taken stays until it expires, so that the same request can come again after a lost answer.</summary>
    private static ConfirmEquipPassiveSkillResponse Decide(Call call, ConfirmEquipPassiveSkillRequest request)
    {
        HeroInventoryUnitWithCostume hero = call.Player.Heroes.Get(request.SlotId);
        int piece = PieceWithPassive(hero, request.EquipPosition);
        PassiveOffer offer = call.Player.State<PassiveOffer>();
        bool stands = offer.StandsFor(hero, piece, call.NowMs);
        Refusal.If(request.SelectNew && !stands, QvErrorCode.ECI_TRANSACTION_EXPIRED);
        if (request.SelectNew) hero.PassiveSkillIds![piece] = offer.SkillId;
        else if (stands) offer.ExpiresAt = 0;
        return new ConfirmEquipPassiveSkillResponse { SlotId = hero.Id, EquipPosition = request.EquipPosition, NewPassiveSkillId = hero.PassiveSkillIds![piece] };
    }

    private static int IndexOf(EquipPosition position) =>
        Enum.IsDefined(position) ? (int)position : throw new Refusal(QvErrorCode.EC_INVALID_REQUEST, "There is no such piece of equipment.");

    private static int PieceWithPassive(HeroInventoryUnit hero, EquipPosition position) =>
        hero.PassiveSkillIds![IndexOf(position)] != 0 ? (int)position : throw new Refusal(QvErrorCode.EC_INVALID_REQUEST, "The piece has no passive skill.");

    private static int ReleaseLevel(Call call) => call.Tables.ConstantRepository.GetInt(ConstantKeys.EquipmentReleaseLevel);

    private static int DrawPassive(Call call, int piece, params int[] except) => call.Dice.Pick(
        [.. call.Tables.EquipmentPassiveRepository.GetValues().Where(row => row.Category == (EquipmentCategory)piece && !except.Contains(row.PassiveId))], row => row.Rate).PassiveId;

    private sealed class PassiveOffer
    {
        public long SlotId { get; set; }

        public int Piece { get; set; }

        public int SkillId { get; set; }

        public long ExpiresAt { get; set; }

        public bool StandsFor(HeroInventoryUnit hero, int piece, long now) => SlotId == hero.Id && Piece == piece && now <= ExpiresAt;
    }
}
