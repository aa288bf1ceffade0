using QvCore.Puzzle.Ingame.IngameData;

namespace QvCore.Puzzle.Ingame;

/// <summary>
/// Decides the kind of every new block, fills a new board and lets blocks fall. It draws from the puzzle's seeded source in a fixed order;
/// a draw that is left out or added breaks every replay.
/// </summary>
public sealed partial class QVBlockGenerator(QV3MBoard board, QVPuzzleRandom random, QvPuzzleInfoData infoData, QVMessageDelivery messageDelivery)
{
    private readonly QVBlockGeneratorInfo _blockGeneratorInfo = new();
    private readonly Queue<QVBlockGenTypeInfo> _supplyGenQueue = new();
    private readonly List<QVBlockGenTypeInfo> _requestedGenTypeInfoList = [];

    /// <summary>The repeat supply comes in turns that are a multiple of this; 0 for never.</summary>
    internal int RepeatSupplyTurn { get; set; }

    internal int RepeatBlockCreateAmount { get; set; }

    internal List<QVBlockGenTypeInfo> RepeatSupplyBlockList { get; set; } = [];

    /// <summary>Forgets the stage.</summary>
    internal void ClearAll()
    {
        ClearBlockGenInfo();
        ClearRequestedGenTypeInfoList();
        _supplyGenQueue.Clear();
        RepeatSupplyBlockList.Clear();
        RepeatSupplyTurn = 0;
        RepeatBlockCreateAmount = 0;
        _isRightStepDown = true;
    }

    internal void ClearBlockGenInfo() => _blockGeneratorInfo.Clear();

    internal void ClearRequestedGenTypeInfoList() => _requestedGenTypeInfoList.Clear();

    internal QVBlockGeneratorInfo GetBlockGeneratorInfo() => _blockGeneratorInfo;

    /// <summary>Lets a certain block enter next, behind those that already wait.</summary>
    public void AddSupplyGenQueue(BlockType type, BlockTypeExt ext, int turn, int hp, int value2) =>
        _supplyGenQueue.Enqueue(new QVBlockGenTypeInfo(type, ext, 0, turn, hp, value2));

    /// <summary>Requested blocks replace those of the stage until they are cleared.</summary>
    internal void AddRequestedGenTypeInfoList(QVBlockGenTypeInfo info) => _requestedGenTypeInfoList.Add(info);

    /// <summary>What the next new block is: one that waits, else one that was requested, else one of the stage; null without any.</summary>
    internal QVBlockGenTypeInfo? GetAddBlockGenTypeInfo(bool useQueue, bool useRequested)
    {
        if (useQueue && _supplyGenQueue.TryDequeue(out QVBlockGenTypeInfo? next)) return next;

        return useRequested && _requestedGenTypeInfoList.Count > 0 ? GetRandomBlockOnRequestedGenType() : GetRandomBlockGenTypeInfo();
    }

    internal QVBlockGenTypeInfo? GetRandomBlockGenTypeInfo() => Pick(_blockGeneratorInfo.GetBlockGenTypeContainer());

    internal QVBlockGenTypeInfo? GetRandomBlockOnRequestedGenType() => Pick(_requestedGenTypeInfoList);

    /// <summary>A pick by weight, where total is the sum of the weights. It always draws, also for an empty list.</summary>
    internal QVBlockGenTypeInfo? GetRandomGenTypeInfoInGenTypeInfoList(List<QVBlockGenTypeInfo> list, float total)
    {
        float value = random.GetRandomValueRate(total);
        float sum = 0;
        foreach (QVBlockGenTypeInfo info in list)
        {
            sum += info.Rate;
            if (sum >= value) return info;
        }

        return null;
    }

    /// <summary>Queues the blocks that the stage lets in every so many turns, at the first fall of the turn.</summary>
    internal void CheckAndAddSupplyForRepeatBlock()
    {
        if (RepeatBlockCreateAmount < 1 || RepeatSupplyTurn < 1 || RepeatSupplyBlockList.Count == 0) return;
        if (infoData.FullstepDownCount != 0 || infoData.CurrTurn % RepeatSupplyTurn != 0) return;

        for (int i = 0; i < RepeatBlockCreateAmount; i++)
        {
            QVBlockGenTypeInfo info = RepeatSupplyBlockList[random.GetRandomRangeInt(0, RepeatSupplyBlockList.Count - 1)];
            AddSupplyGenQueue(info.BlockType, info.BlockTypeExt, info.Turn, info.Hp, info.GimmickValue2);
        }
    }

    private QVBlockGenTypeInfo? Pick(List<QVBlockGenTypeInfo> list)
    {
        if (list.Count == 0) return null;

        float total = 0;
        foreach (QVBlockGenTypeInfo info in list) total += info.Rate;

        return GetRandomGenTypeInfoInGenTypeInfoList(list, total);
    }
}
