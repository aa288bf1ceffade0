using LocalServer.Campaign;
using QvApiModels.Expedition;
using QvApiModels.Expedition.Enums;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Expedition;

/// <summary>Draws the errands that a player is offered: better ones, and more often rare, the farther the campaign has come.</summary>
internal static class Offers
{
    /// <summary>A ready slot whose errand is, where the tables allow it, none of those on the board.</summary>
    public static ExpeditionSlot Draw(Player player, int slotId, List<ExpeditionSlot> board)
    {
        Call call = player.Call;
        int stageId = CampaignProgress.Next(player)?.Id ?? player.State<CampaignState>().ClearedStageId;
        ExpeditionRateData rates = call.Tables.ExpeditionRateRepository.GetValues().Last(row => row.ProgressCampaignId <= stageId);
        List<ExpeditionData> errands = [.. call.Tables.ExpeditionRepository.GetValues().Where(row => row.CampaignIdStart <= stageId && stageId <= row.CampaignIdEnd)];

        ExpeditionGrade grade = call.Dice.Pick(
            [.. errands.Select(row => row.ExpeditionGrade).Distinct()], each => RateOf(each, rates.CommonRateF4, rates.NormalRateF4, rates.RareRateF4));
        ExpeditionData errand = call.Dice.Shuffled(errands.Where(row => row.ExpeditionGrade == grade))
            .OrderBy(row => board.Exists(slot => slot.ExpeditionMetaId == row.Id)).First();
        var conditions = call.Dice.PickDifferent(
            call.Tables.ExpeditionBonusConditionRepository.GetValues(), errand.BonusConditionCount, row => RateOf(grade, row.CommonRateF4, row.NormalRateF4, row.RareRateF4));
        return new ExpeditionSlot
        {
            SlotId = slotId,
            State = ExpeditionState.Ready,
            ExpeditionMetaId = errand.Id,
            ExpeditionBonusConditionMetaIds = conditions.ConvertAll(row => row.Id),
            HeroMetaIds = [],
            Helpers = [],
        };
    }

    private static long RateOf(ExpeditionGrade grade, int common, int normal, int rare) => grade switch
    {
        ExpeditionGrade.Common => common,
        ExpeditionGrade.Normal => normal,
        _ => rare,
    };
}
