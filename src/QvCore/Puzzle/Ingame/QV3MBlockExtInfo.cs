namespace QvCore.Puzzle.Ingame;

/// <summary>
/// A block as it was at one moment, with the match and the timing that a presentation needs. It stays valid after the block has changed
/// and goes back to the board's queue when it was shown.
/// </summary>
public sealed class QV3MBlockExtInfo
{
    public QVCoordinate Coord { get; set; }

    public uint ID { get; set; }

    public BlockType BlockType { get; set; }

    public BlockTypeExt BlockExtType { get; set; }

    public BlockCoveredType BlockCoveredType { get; set; }

    public BlockDamagedByAroundType DamagedByAroundType { get; set; }

    public int PropCurrHP { get; set; }

    public int PropMaxHP { get; set; }

    public int CurrHP { get; set; }

    public int MaxHP { get; set; }

    public int GimmickDataValue01 { get; set; }

    public int GimmickDataValue02 { get; set; }

    public int GimmickDataValue03 { get; set; }

    public int GimmickCurrValue01 { get; set; }

    public int GimmickCurrValue02 { get; set; }

    public int GimmickCurrValue03 { get; set; }

    public long created_entityID { get; set; }

    /// <summary>The shape of the match that took the block; <see cref="QVBlockMatchType.MaxCount"/> for none.</summary>
    public QVBlockMatchType MatchedLogic { get; set; } = QVBlockMatchType.MaxCount;

    public int MatchedId { get; set; }

    public EBlockDestroyReason DestroyReason { get; set; }

    public bool IsWillMakeSpecialBlock { get; set; }

    public bool NeedPlayMatchSound { get; set; }

    public bool IsHideDestroyEffect { get; set; }

    /// <summary>The distance from the origin of an effect, which orders and delays the blocks it reaches.</summary>
    public float Distance { get; set; }

    public float DirectingTime { get; set; }

    public int MatchComboCount { get; set; }

    public float DelayTime { get; set; }

    public QV3MBlockMakeSpecialInfo? WillMakeMatchSpecialBlock { get; set; }

    /// <summary>The hit points of the nine swamp tiles around the block; the presentation fills it.</summary>
    public int[][]? NeighborSameExtTypeInfoForSwamp { get; set; }

    /// <summary>Highest extension first, missing entries last.</summary>
    public static int ExtTypeCompare(QV3MBlockExtInfo? a, QV3MBlockExtInfo? b)
    {
        if (a == null) return 1;
        if (b == null) return -1;

        return b.BlockExtType - a.BlockExtType;
    }

    /// <summary>Nearest first, missing entries last.</summary>
    public static int DistanceCompare(QV3MBlockExtInfo? a, QV3MBlockExtInfo? b)
    {
        if (a == null) return 1;
        if (b == null) return -1;

        return a.Distance < b.Distance ? -1 : a.Distance > b.Distance ? 1 : 0;
    }

    /// <summary>Fills a snapshot from a block. What a match wrote into it stays; the board's queue resets that.</summary>
    public static bool AssignBlockExtInfo(QV3MBlockExtInfo? extInfo, QV3MBlock block, float delayTime)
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

    public void Set(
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

    public void InitDynamicData()
    {
        IsWillMakeSpecialBlock = false;
        NeedPlayMatchSound = false;
        IsHideDestroyEffect = false;
        Distance = 0;
        DirectingTime = 0;
        MatchComboCount = 0;
        WillMakeMatchSpecialBlock = null;
    }

    public void SetID(uint id) => ID = id;

    public void SetDelayTime(float delayTime) => DelayTime = delayTime;

    public void AddDelayTime(float delayTime) => DelayTime += delayTime;

    public void SetDirectingTime(float directingTime) => DirectingTime = directingTime;

    public void SetDistance(float distance) => Distance = distance;

    public void SetBlockTypeExt(BlockTypeExt ext) => BlockExtType = ext;

    public void SetMatchComboCount(int count) => MatchComboCount = count;

    public void SetNeedPlayMatchSoundFlag(bool flag) => NeedPlayMatchSound = flag;

    public void SetHideDestroyEffect(bool flag) => IsHideDestroyEffect = flag;

    public void SetWillMakeSpecialBlockFlag(bool flag) => IsWillMakeSpecialBlock = flag;

    public void SetWillMakeSpecialBlock(QV3MBlockMakeSpecialInfo? makeSpecialInfo) => WillMakeMatchSpecialBlock = makeSpecialInfo;

    public void InitHp(int value) => CurrHP = MaxHP = value;
}
