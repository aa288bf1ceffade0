using QvEngine;
using QvMetaTable.Tables;

namespace Game.Features.FindWay;

/// <summary>Who plays along in one game, and where they stand.</summary>
public sealed class FindWayInfo
{
    /// <summary>How many wait in the queue.</summary>
    public const int CenterMinimiCount = 7;

    private readonly List<MinimiData> _minimiDatas;
    private readonly List<MinimiData> _leftMinimiList = [];
    private readonly List<MinimiData> _rightMinimiList = [];
    private readonly List<MinimiData> _centerMinimiQueue = [];

    /// <summary>One pair stands at the sides, and the queue is full of their like.</summary>
    public FindWayInfo(EventMiniGameFindWayData row)
    {
        string?[] names = [row.MinimiResource1, row.MinimiResource2, row.MinimiResource3, row.MinimiResource4, row.MinimiResource5, row.MinimiResource6];
        _minimiDatas = [.. names.Select(static (name, id) => new MinimiData(id, name ?? "")).Where(static minimi => minimi.ResourceName.Length > 0)];
        AddRandomSideMinimi();
        for (int i = 0; i < CenterMinimiCount; i++) _centerMinimiQueue.Add(GetRandomSideMinimiData());
    }

    public IReadOnlyList<MinimiData> MinimiDatas => _minimiDatas;

    public IReadOnlyList<MinimiData> LeftMinimi => _leftMinimiList;

    public IReadOnlyList<MinimiData> RightMinimi => _rightMinimiList;

    /// <summary>The queue, first the one whose turn it is.</summary>
    public IReadOnlyList<MinimiData> CenterMinimi => _centerMinimiQueue;

    /// <summary>Two more kinds come, one to each side. False: nobody is left.</summary>
    public bool AddRandomSideMinimi()
    {
        List<MinimiData> free = [.. _minimiDatas.Except(_leftMinimiList).Except(_rightMinimiList)];
        if (free.Count < 2) return false;
        _leftMinimiList.Add(Draw(free));
        _rightMinimiList.Add(Draw(free));
        return true;
    }

    /// <summary>Where those of this kind belong.</summary>
    public FindWayContent.DirectionType GetDirectionType(MinimiData minimi) =>
        _leftMinimiList.Contains(minimi) ? FindWayContent.DirectionType.Left : FindWayContent.DirectionType.Right;

    /// <summary>The first one has found the way, and somebody joins the queue.</summary>
    /// <param name="only">The one kind that comes now, or null for any.</param>
    public MinimiData AddNextCenterMinimi(MinimiData? only)
    {
        var next = only ?? GetRandomSideMinimiData();
        _centerMinimiQueue.RemoveAt(0);
        _centerMinimiQueue.Add(next);
        return next;
    }

    /// <summary>From this place in the queue on, all become like the first one.</summary>
    public MinimiData ChangeFeverCenterMinimi(int firstPlace)
    {
        var first = _centerMinimiQueue[0];
        for (int i = firstPlace; i < _centerMinimiQueue.Count; i++) _centerMinimiQueue[i] = first;
        return first;
    }

    private static MinimiData Draw(List<MinimiData> from)
    {
        var drawn = from[Chance.Range(0, from.Count)];
        from.Remove(drawn);
        return drawn;
    }

    /// <summary>Both sides come equally often, whoever stands there.</summary>
    private MinimiData GetRandomSideMinimiData()
    {
        var side = Chance.Range(0, 2) == 0 ? _leftMinimiList : _rightMinimiList;
        return side[Chance.Range(0, side.Count)];
    }

    /// <param name="MinimiID">Tells the kinds apart.</param>
    /// <param name="ResourceName">The figure.</param>
    public sealed record MinimiData(int MinimiID, string ResourceName);
}
