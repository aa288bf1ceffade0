namespace QvCore.Puzzle.Ingame;

/// <summary>
/// A block as it was at one moment, with the match and the timing that a presentation needs. It stays valid after the block has changed
/// and goes back to the board's queue when it was shown.
/// </summary>
public sealed class QV3MBlockExtInfo
{
    public QVCoordinate Coord { get; internal set; }

    public uint ID { get; internal set; }

    public BlockType BlockType { get; internal set; }

    public BlockTypeExt BlockExtType { get; internal set; }

    public BlockCoveredType BlockCoveredType { get; internal set; }

    public BlockDamagedByAroundType DamagedByAroundType { get; internal set; }

    public int PropCurrHP { get; internal set; }

    public int PropMaxHP { get; internal set; }

    public int CurrHP { get; internal set; }

    public int MaxHP { get; internal set; }

    public int GimmickDataValue01 { get; internal set; }

    public int GimmickDataValue02 { get; internal set; }

    public int GimmickDataValue03 { get; internal set; }

    public int GimmickCurrValue01 { get; internal set; }

    public int GimmickCurrValue02 { get; internal set; }

    public int GimmickCurrValue03 { get; internal set; }

    public long created_entityID { get; internal set; }

    /// <summary>The shape of the match that took the block; <see cref="QVBlockMatchType.MaxCount"/> for none.</summary>
    public QVBlockMatchType MatchedLogic { get; internal set; } = QVBlockMatchType.MaxCount;

    public int MatchedId { get; internal set; }

    public EBlockDestroyReason DestroyReason { get; internal set; }

    public bool IsWillMakeSpecialBlock { get; internal set; }

    public bool NeedPlayMatchSound { get; internal set; }

    public bool IsHideDestroyEffect { get; internal set; }

    /// <summary>The distance from the origin of an effect, which orders and delays the blocks it reaches.</summary>
    public float Distance { get; internal set; }

    public float DirectingTime { get; internal set; }

    public int MatchComboCount { get; internal set; }

    public float DelayTime { get; internal set; }

    public QV3MBlockMakeSpecialInfo? WillMakeMatchSpecialBlock { get; internal set; }

    /// <summary>The hit points of the nine swamp tiles around the block; the presentation fills it.</summary>
    public int[][]? NeighborSameExtTypeInfoForSwamp { get; internal set; }

    /// <summary>Highest extension first, missing entries last.</summary>
    internal static int ExtTypeCompare(QV3MBlockExtInfo? a, QV3MBlockExtInfo? b)
    {
        if (a == null) return 1;
        if (b == null) return -1;

        return b.BlockExtType - a.BlockExtType;
    }

    /// <summary>Nearest first, missing entries last.</summary>
    internal static int DistanceCompare(QV3MBlockExtInfo? a, QV3MBlockExtInfo? b)
    {
        if (a == null) return 1;
        if (b == null) return -1;

        return a.Distance < b.Distance ? -1 : a.Distance > b.Distance ? 1 : 0;
    }

    /// <summary>Fills a snapshot from a block. What a match wrote into it stays; the board's queue resets that.</summary>
    internal static bool AssignBlockExtInfo(QV3MBlockExtInfo? extInfo, QV3MBlock block, float delayTime)
    {
        if (extInfo == null) return false;

        extInfo.Set(
            block.GetID(), block.GetCoord(), block.GetBlockType(), block.GetBlockTypeExt(), block.GetBlockCoveredType(),
            block.PropMaxHP, block.PropCurrHP, delayTime, block.MaxHp, block.CurrHp,
            block.GimmickDataValue01, block.GimmickDataValue02, block.GimmickDataValue03,
            block.GimmickCurrTurn, block.GimmickCurrValue02, block.GimmickCurrValue03,
            block.created_entityID, block.GetBlockDamageByAroundType());
        return true;
    }

    internal void Set(
        uint id, QVCoordinate coord, BlockType type, BlockTypeExt ext, BlockCoveredType covered,
        int propMaxHP, int propCurrHP, float delayTime, int blockMaxHP, int blockCurrHP,
        int gimmickData01, int gimmickData02, int gimmickData03,
        int gimmickCurr01, int gimmickCurr02, int gimmickCurr03,
        long createdEntityID, BlockDamagedByAroundType damagedByAroundType)
    {
        InitDynamicData();
        ID = id;
        Coord = coord;
        BlockType = type;
        BlockExtType = ext;
        BlockCoveredType = covered;
        PropMaxHP = propMaxHP;
        PropCurrHP = propCurrHP;
        DelayTime = delayTime;
        MaxHP = blockMaxHP;
        CurrHP = blockCurrHP;
        GimmickDataValue01 = gimmickData01;
        GimmickDataValue02 = gimmickData02;
        GimmickDataValue03 = gimmickData03;
        GimmickCurrValue01 = gimmickCurr01;
        GimmickCurrValue02 = gimmickCurr02;
        GimmickCurrValue03 = gimmickCurr03;
        created_entityID = createdEntityID;
        DamagedByAroundType = damagedByAroundType;
    }

    internal void InitDynamicData()
    {
        IsWillMakeSpecialBlock = false;
        NeedPlayMatchSound = false;
        IsHideDestroyEffect = false;
        Distance = 0;
        DirectingTime = 0;
        MatchComboCount = 0;
        WillMakeMatchSpecialBlock = null;
    }

    internal void SetID(uint id) => ID = id;

    internal void SetDelayTime(float delayTime) => DelayTime = delayTime;

    internal void AddDelayTime(float delayTime) => DelayTime += delayTime;

    internal void SetDirectingTime(float directingTime) => DirectingTime = directingTime;

    internal void SetDistance(float distance) => Distance = distance;

    internal void SetBlockTypeExt(BlockTypeExt ext) => BlockExtType = ext;

    internal void SetMatchComboCount(int count) => MatchComboCount = count;

    internal void SetNeedPlayMatchSoundFlag(bool flag) => NeedPlayMatchSound = flag;

    internal void SetHideDestroyEffect(bool flag) => IsHideDestroyEffect = flag;

    internal void SetWillMakeSpecialBlockFlag(bool flag) => IsWillMakeSpecialBlock = flag;

    internal void SetWillMakeSpecialBlock(QV3MBlockMakeSpecialInfo? makeSpecialInfo) => WillMakeMatchSpecialBlock = makeSpecialInfo;

    internal void InitHp(int value) => CurrHP = MaxHP = value;
}
