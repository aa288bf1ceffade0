namespace QvCore.Puzzle.Ingame.RenderProcess;

/// <summary>
/// The one channel through which the rules tell a presentation what to show and ask it how long to wait. It is called while the board
/// changes; every delay is in seconds of game time from the moment of the call. A block snapshot is only good until the call returns.
/// As it stands it shows nothing and waits for nothing.
/// </summary>
public abstract class QvRenderProcess
{
    /// <summary>
    /// Whether phases that have nothing to show follow each other within one frame, so that the player does not wait for them.
    /// A headless run takes them one by one, and delivers all messages in between.
    /// </summary>
    public virtual bool RunsPhasesOn => false;

    /// <summary>While true, no phase goes on and no input is taken.</summary>
    public virtual bool IsBlockDirecting() => false;

    /// <summary>The time that this frame adds to the delay of the running phase.</summary>
    public virtual float GetDelayProcessUpdateTime() => 0;

    /// <summary>How long the match phase waits after a swap or a tap that destroyed normal blocks.</summary>
    public virtual float GetNormalBlockDestroySwapDelay() => 0;

    public virtual void PlaySelectedBlockDirect(QVCoordinate blockCoord) { }

    public virtual void StopSelectedBlockDirect() { }

    /// <summary>Shows that a swap is wanted while input is closed. The answer says whether it is shown.</summary>
    public virtual bool PlayReserveSwapDirect(uint srcID, uint destID, bool isForward) => true;

    public virtual void PlaySwapSuccessDirect(uint srcID, uint destID, float delay = 0, bool isCatHand = false) { }

    /// <summary>Shows the falls and refills that the blocks have in their paths, after so many falls of this turn.</summary>
    public virtual void PlayFullStepdownDirect(int fulldownCount) { }

    public virtual void PlayShuffleDirect(int minX, int maxX, int minY, int maxY, float delayTime = 0) { }

    /// <summary>The frame's work of the presentation.</summary>
    public virtual void Update() { }

    public virtual void UpdateRenderBlockRootActive(int startY, int endY) { }

    public virtual void SetRenderBlockType(QV3MBlockExtInfo blockInfo) { }

    /// <summary>While set, effects and animations are left out.</summary>
    public virtual void SetIgnoreRenderDirect(bool setIgnore) { }

    public virtual void ClearRenderBlockAll() { }

    public virtual void ResetInfo() { }

    /// <summary>Builds a view for every block of the board.</summary>
    public virtual void SettingRenderBlockList() { }

    public virtual void LogBlockDirecingInfo() { }

    public virtual void PlaySwapFailedDirect(uint srcID, uint destID) { }

    /// <summary>Removes every hint.</summary>
    public virtual void SetPossibleSwapStateOffAll() { }

    public virtual void PlayMoveBlockCoordDirect(uint srcId, int destX, int destY, float delay = 0) { }

    /// <summary>Redraws a block in its new state.</summary>
    public virtual void PlayUpdateBlockType(QV3MBlockExtInfo extInfo, float delayTime = 0, bool shouldCreateMatchEffect = true) { }

    public virtual void PlayBlockDestroyList(List<QV3MBlockExtInfo> destroyList, float delayTime, bool isNeedSound = true) { }

    public virtual void PlayMatchedBlockDestroyList(List<QV3MBlockExtInfo> destroyBlockList) { }

    /// <summary>An effect flies from the world position and changes the block.</summary>
    public virtual void PlayChangeSpecialBlock(
        QvPuzzleChunkType chunkType, QV3MBlockExtInfo info, QVVector3 startWorldPosition, float delayTime)
    { }

    public virtual void PlayProcessSpecialHorizontal(
        uint id, QVCoordinate coord, BlockType blockType, BlockTypeExt blockTypeExt, float delayTime)
    { }

    public virtual void PlayProcessSpecialVertical(
        uint id, QVCoordinate coord, BlockType blockType, BlockTypeExt blockTypeExt, float delayTime)
    { }

    public virtual void PlayProcessSpecialColorGem(QV3MBlockExtInfo specialBlock, List<QV3MBlockExtInfo> destroyBlockList, float delayTime) { }

    public virtual void PlayProcessSpecialMissile(QVCoordinate coordinate, float delayTime) { }

    public virtual void PlayMergeSuccess(QV3MBlockExtInfo srcSpecialBlock, QV3MBlockExtInfo destSpecialBlock, float delayDestroyTime) { }

    public virtual void PlayProcessMergeStripeStripe(BlockType blockType, QVCoordinate coordinate, float startDelayTime) { }

    public virtual void PlayProcessMergeStripeColorGem(
        QV3MBlockExtInfo srcSpecialBlock, QV3MBlockExtInfo destSpecialBlock, BlockType srcBlockType,
        QVCoordinate startStripeCoord, float startDelayTime, bool horizontal)
    { }

    public virtual void PlayProcessMergeColorGemColorGem(QVCoordinate coord, float startDelayTime) { }

    public virtual void PlayProcessMergeSpecialMissile(
        BlockType srcBlockType, QV3MBlockExtInfo destSpecialBlock, List<QV3MBlockExtInfo> changeBlockList, float startDelayTime)
    { }

    public virtual void PlayProcessMergeMissileMissile(QVCoordinate startStripeCoord, float startDelayTime) { }

    /// <summary>Shows the destruction of all blocks of one colour or extension.</summary>
    public virtual void PlayDestroySameColorBlock(List<QV3MBlockExtInfo> destroyBlockList, float delayTime) { }

    public virtual void PlaySwampReplicate(QVCoordinate targetCoord, List<QVCoordinate> neighborSwampCoord) { }

    public virtual void PlayHpDecreaseFx(BlockTypeExt blockTypeExt, QVCoordinate coord, float delayTime) { }

    public virtual void PlayBlockDestroyAnimation(uint blockID, float delayTime) { }

    public virtual void PlayAnimation(uint blockID, BlockTypeExt blockTypeExt, float delayTime) { }

    public virtual void PlayAnimation(uint blockID, BlockCoveredType blockCoveredType, float delayTime) { }

    public virtual void PlaySound(string clipName, float delayTime) { }

    /// <summary>Shows a hint: a swap, or a tap on a special block, and the cells that it would match.</summary>
    public virtual void PlayPossibleMatchUI(
        QVCoordinate srcCell, QVCoordinate destCell, List<QVCoordinate> possibleMatchCoordList, QVBlockMatchType matchType, bool isActiveSelectBlock)
    { }

    /// <summary>Shows where matches are about to make special blocks.</summary>
    public virtual void PlayWillMakeSpecialBlock(List<QV3MBlockWillMakeSpecialInfo> willMakeSpecialInfos) { }

    public virtual void UpdateSwampNeighborInfo() { }

    /// <summary>The block changes of a skill are complete at the cell.</summary>
    public virtual void PlayChunkSetupDone(QvPuzzleChunkType chunk, QVCoordinate coord, float delay) { }
}
