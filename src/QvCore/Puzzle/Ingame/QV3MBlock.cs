namespace QvCore.Puzzle.Ingame;

/// <summary>
/// A block object of the board. Every position holds exactly one; an empty position holds one of kind <see cref="BlockType.Empty"/>.
/// The objects are pooled and keep their ids, so an id names an object and comes back on a later block.
/// </summary>
public sealed partial class QV3MBlock
{
    private readonly List<Record> _movePath = new(QV3MBlockDefines.MovePathCapacityCount);
    private uint _id;
    private BlockType _type;
    private BlockTypeExt _typeExt;
    private BlockCoveredType _coveredType;
    private BlockDamagedByAroundType _dmgType;
    private QVCoordinate _coord;
    private bool _movingReserveBlock;
    private bool _verticalFallBlock;
    private bool _sidestepedBlock;
    private int _sidestepedTurn;
    private bool _ignoreProcessBlock;
    private bool _ignoreMatchBlock;
    private int _mergePoint;
    private bool _isMerged;
    private bool _shuffle;
    private int _checkFall;
    private int _passFall;
    private bool _isCreateTurn;

    public QV3MBlock() => Init();

    /// <summary>The battle entity whose skill created or changed the block; 0 for ordinary blocks.</summary>
    public long created_entityID { get; internal set; }

    /// <summary>The place of the block in the order in which turn-counting blocks were registered.</summary>
    public uint useTurnBlock_HistoryNumber { get; internal set; }

    /// <summary>Makes the block an empty one. Id, coordinate, damage kind, cover hit points and history number stay.</summary>
    internal void Init()
    {
        _coveredType = BlockCoveredType.None;
        _ignoreProcessBlock = false;
        _ignoreMatchBlock = false;
        _type = BlockType.Empty;
        _typeExt = BlockTypeExt.Normal;
        ClearMovePath();
        ClearMergePointAndFlag();
        created_entityID = 0;
        ClearHPInfo();
        ClearGimmickInfo();
        _isCreateTurn = true;
    }

    public uint GetID() => _id;

    internal void SetID(uint id) => _id = id;

    public BlockType GetBlockType() => _type;

    internal void SetBlockType(BlockType type) => _type = type;

    public BlockTypeExt GetBlockTypeExt() => _typeExt;

    internal void SetBlockTypeExt(BlockTypeExt typeExt) => _typeExt = typeExt;

    public BlockCoveredType GetBlockCoveredType() => _coveredType;

    internal void SetBlockTypeProp(BlockCoveredType coveredType) => _coveredType = coveredType;

    public BlockDamagedByAroundType GetBlockDamageByAroundType() => _dmgType;

    internal void SetBlockDamagedByAroundType(BlockDamagedByAroundType type) => _dmgType = type;

    public QVCoordinate GetCoord() => _coord;

    internal void SetCoord(int x, int y) => _coord = new(x, y);

    /// <summary>Sets what the block is, with full hit points.</summary>
    internal void SetBlockInfo(BlockType type, BlockTypeExt typeExt, BlockCoveredType coveredType, int hp, long createdEntityID)
    {
        _type = type;
        _typeExt = typeExt;
        _coveredType = coveredType;
        InitHPInfo(hp);
        created_entityID = createdEntityID;
    }

    /// <summary>Whether the processing of the current step skips the block.</summary>
    public bool IsIgnoreProcessBlock() => _ignoreProcessBlock;

    internal void SetIgnoreProcessBlock(bool ignore) => _ignoreProcessBlock = ignore;

    /// <summary>Whether the block takes part in no match and cannot be swapped.</summary>
    public bool IsIgnoreMatchBlock() => _ignoreMatchBlock;

    internal void SetIgnoreMatchBlock(bool ignore) => _ignoreMatchBlock = ignore;

    /// <summary>The ignore-match mark survives: the automatic moves rely on it.</summary>
    internal void ClearProcessFlags() => _ignoreProcessBlock = false;

    internal void SetShuffle(bool shuffle) => _shuffle = shuffle;

    /// <summary>Marks the block that a match turns into a special one; the next fall makes a merge point of it.</summary>
    internal void SetMergegMark() => _isMerged = true;

    internal void AssignMergePoint()
    {
        if (!_isMerged) return;

        _mergePoint = 1;
        _isMerged = false;
    }

    internal void ClearMergePoint() => _mergePoint = 0;

    internal void ClearMergePointAndFlag()
    {
        _mergePoint = 0;
        _isMerged = false;
    }

    /// <summary>Ranks the blocks of a match: the one that moved last becomes the special block.</summary>
    public int GetMergePoint() => GetLastMoveTurn() + _mergePoint;

    /// <summary>Answers once, in the turn in which the block came, that it does not count down yet.</summary>
    internal bool CheckIsCreateTurnAndDoNotDecreaseTurnBlock()
    {
        bool isNew = _isCreateTurn && IsCreateTurnNotDecreaseTurnBlock();
        _isCreateTurn = false;
        return isNew;
    }
}
