namespace QvCore.Puzzle.Ingame;

/// <summary>The queues of records that the rules hand out and get back. A queue that runs dry is refilled by new records.</summary>
public sealed partial class QV3MBoard
{
    private readonly Queue<QVPossibleMatchInfo> _possibleMatchInfos = new();
    private readonly Queue<QV3MBlockExtInfo> _blockExtInfos = new();
    private readonly List<QV3MBlockExtInfo> _lentBlockExtInfos = [];

    /// <summary>A record for a possible move; it still holds its last values.</summary>
    internal QVPossibleMatchInfo CreatePossibleMatchInfo() =>
        _possibleMatchInfos.TryDequeue(out QVPossibleMatchInfo? info) ? info : new QVPossibleMatchInfo();

    internal bool EnqueueCache(QVPossibleMatchInfo? possibleMatchInfo)
    {
        if (possibleMatchInfo == null) return false;

        _possibleMatchInfos.Enqueue(possibleMatchInfo);
        return true;
    }

    internal int GetPossibleMatchInfoCount() => _possibleMatchInfos.Count;

    /// <summary>A snapshot without match or creator; its other values are those of its last use.</summary>
    internal QV3MBlockExtInfo CreateExtInfoData()
    {
        if (!_blockExtInfos.TryDequeue(out QV3MBlockExtInfo? info)) info = new QV3MBlockExtInfo();
        _lentBlockExtInfos.Add(info);

        info.DestroyReason = EBlockDestroyReason.None;
        info.created_entityID = 0;
        info.MatchedLogic = QVBlockMatchType.MaxCount;
        info.MatchedId = 0;
        return info;
    }

    /// <summary>A snapshot of the block as it is now.</summary>
    internal QV3MBlockExtInfo CreateBlockExtInfo(QV3MBlock block, float delayTime)
    {
        QV3MBlockExtInfo info = CreateExtInfoData();
        QV3MBlockExtInfo.AssignBlockExtInfo(info, block, delayTime);
        return info;
    }

    /// <summary>Takes a snapshot back before the end of the step.</summary>
    internal bool EnqueueCache(QV3MBlockExtInfo? blockExtInfo)
    {
        if (blockExtInfo == null) return false;

        _lentBlockExtInfos.Remove(blockExtInfo);
        _blockExtInfos.Enqueue(blockExtInfo);
        return true;
    }

    /// <summary>Takes the snapshots of the last step back.</summary>
    internal void ReclaimBlockExtInfos()
    {
        foreach (QV3MBlockExtInfo info in _lentBlockExtInfos) _blockExtInfos.Enqueue(info);
        _lentBlockExtInfos.Clear();
    }

    internal int GetBlockExtInfoQueueCount() => _blockExtInfos.Count;
}
