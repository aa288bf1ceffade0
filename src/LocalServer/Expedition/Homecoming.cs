using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Expedition;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Expedition;

/// <summary>
/// What a party brings home. The bonus conditions that it met say how many finds there are, the points of its diary how large they are,
/// and some entries of the diary come with a thing of their own.
/// </summary>
internal sealed class Homecoming(Player player, ExpeditionSlot slot, int conditionsMet)
{
    /// <summary>The diary's gauge has a dot at every quarter.</summary>
    private const int GaugeSteps = 4;

    private readonly Call _call = player.Call;
    private readonly ExpeditionData _errand = player.Call.Tables.ExpeditionRepository.GetOrThrow(slot.ExpeditionMetaId);

    /// <summary>Draws it all and gives it to the player.</summary>
    public ExpeditionDoneResponse Unpack()
    {
        var constants = _call.Tables.ConstantRepository;
        List<ExpeditionDiaryData> diary = _call.Dice.PickDifferent(
            _call.Tables.ExpeditionDiaryRepository.GetValues().Where(Fits), constants.GetInt(ConstantKeys.Expedition_Diary_Count(_errand.ExpeditionGrade)), entry => entry.RateF4);
        int points = Math.Max(0, diary.Sum(entry => entry.BonusPointValue));
        double rate = Math.Min(1, (double)points / constants.GetInt(ConstantKeys.Expedition_RewardGrade(_errand.ExpeditionGrade)));
        int step = (int)(rate * GaugeSteps);

        List<Goods> finds = DrawFinds((ExpeditionRewardStrength)Math.Max(0, step - 1));
        List<Goods> keepsakes = [.. diary.Where(entry => entry.RewardId > 0).Select(entry => GoodsOf(entry.RewardType, entry.RewardId, entry.RewardCount))];
        List<RewardItem> acquires = player.Grant(TransactionReason.ExpeditionReward, [.. finds, .. keepsakes]).All;
        return new ExpeditionDoneResponse
        {
            ExpeditionMetaId = _errand.Id,
            Acquires = acquires,
            Diary = new ExpeditionDiary
            {
                DiaryMetaIds = diary.ConvertAll(entry => entry.Id),
                ExpeditionRewards = keepsakes.ConvertAll(goods => LineOf(goods.Preview())),
                BonusPointSum = points,
                BonusPointRate = rate,
                BonusPointApplyRate = (double)step / GaugeSteps,
                HeroMetaIds = slot.HeroMetaIds,
                Helpers = slot.Helpers,
            },
            ResultView = new ExpeditionResultView
            {
                RewardItems = acquires.ConvertAll(LineOf),
                ExpeditionRewards = finds.ConvertAll(goods => LineOf(goods.Preview())),
                BonusConditionSuccessCnt = conditionsMet,
                BonusConditionCnt = _errand.BonusConditionCount,
                GetRewardTotalCnt = finds.Count,
            },
        };
    }

    private bool Fits(ExpeditionDiaryData entry) => entry.DiaryType switch
    {
        DiaryType.Hero => slot.HeroMetaIds!.Contains(entry.TypeReferenceId),
        DiaryType.Helper => slot.Helpers!.Contains(entry.TypeReferenceId),
        DiaryType.Area => entry.TypeReferenceId == _errand.ExpeditionArea,
        _ => true,
    };

    private List<Goods> DrawFinds(ExpeditionRewardStrength earned)
    {
        var group = _call.Tables.ExpeditionRewardRepository.Get(_errand.ExpeditionRewardId);
        ExpeditionRewardStrength strength = group.Where(row => row.RewardStrength <= earned).Max(row => row.RewardStrength);
        List<ExpeditionRewardData> finds = [.. group.Where(row => row.RewardStrength == strength && row.Type == ExpeditionPickType.Fix)];
        List<ExpeditionRewardData> pool = [.. group.Where(row => row.RewardStrength == strength && row.Type != ExpeditionPickType.Fix)];
        int draws = Logics.Expedition.GetConditionScore(_call.Tables.ConstantRepository, conditionsMet, _errand.BonusConditionCount);
        for (; draws > 0 && pool.Count > 0; draws--)
        {
            ExpeditionRewardData find = _call.Dice.Pick(pool, row => row.RewardRate);
            finds.Add(find);
            if (find.Type == ExpeditionPickType.RandomNonRestoreExtract) pool.Remove(find);
        }

        return finds.ConvertAll(row => GoodsOf(row.RewardType, row.RewardId, row.RewardCount));
    }

    private static Goods GoodsOf(ExpeditionRewardType type, int id, int count) => type switch
    {
        ExpeditionRewardType.Item => Goods.Item(id, count),
        ExpeditionRewardType.Currency => Goods.Currency(id, count),
        ExpeditionRewardType.Hero => Goods.Hero(id, count),
        ExpeditionRewardType.Helper => Goods.Helper(id, count),
        ExpeditionRewardType.HeroCostume => Goods.Costume(id, count),
        _ => throw new InvalidDataException($"{type} {id} is nothing that an expedition can bring."),
    };

    private static ExpeditionReward LineOf(RewardItem item) => new() { Type = item.Type, RewardId = item.MetaId, RewardAmount = item.Amount };
}
