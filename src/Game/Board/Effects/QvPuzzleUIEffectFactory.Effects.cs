/*
 * Wraps the making of board effects in calls that play a sound where there is one, obtain the
 * effect, set it up and report the outcome. Create takes a pooled effect or copies a template, and
 * has already shown it when the set-up here runs. Effects that only need a place go through
 * CreateAt, while those that place themselves get their points in their own set-up call.
 * Initialize must come first: without a layer to hold it, a new effect is destroyed and null comes
 * back.
 */
using System.Numerics;
using Game.Board.Sounds;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvEngine.Drawing;
using static QvCore.Puzzle.Common.QVIngameSoundSystem;
using Kind = Game.Board.Effects.QvPuzzleUIEffectType;

namespace Game.Board.Effects;

/// <summary>
/// One call for each effect. All places are on the screen. An effect without a template is left out: its sound still plays,
/// and the answer is false, or 0 seconds to wait.
/// </summary>
public sealed partial class QvPuzzleUIEffectFactory
{
    private const float GreatBirthScale = 1.7f;

    /// <summary>
    /// Only the place matters here, so the base type TimedEffect is enough.
    /// </summary>
    public bool CreateBlockMatchEffect(Vector2 position) => CreateAt<TimedEffect>(Kind.BlockMatchEffect, position) != null;

    /// <summary>The crumbs of a block that bursts now.</summary>
    public bool CreateBlockDestroyEffect(Vector2 position, BlockType blockType)
    {
        var effect = CreateAt<QvPuzzleUIEffectBlockDestroy>(Kind.BlockDestroyed, position);
        if (effect != null) effect.StartAnimation(blockType);
        return effect != null;
    }

    /// <summary>The flourish in the moment in which a special block is born. Five in a row are worth a greater one than four.</summary>
    public bool CreateBlockMakeSpecialBlock(Vector2 position, BlockTypeExt typeExt)
    {
        PlaySoundClipOneInSameTime(ClipName.SPECIAL_BLOCK_CREATE);
        var effect = CreateAt<TimedEffect>(Kind.BlockMakeSpecialBlock, position);
        // The scale is written in both cases because effects are reused: one that was last shown
        // at 1.7 must go back to 1 for a lesser birth.
        if (effect != null) effect.Transform.Scale = new Vector2(typeExt == BlockTypeExt.ColorGem ? GreatBirthScale : 1);
        return effect != null;
    }

    public bool CreateBlockMakeSpecialBlockCell(Vector2 position) => CreateAt<TimedEffect>(Kind.BlockMakeSpecialBlockCell, position) != null;

    public bool CreateBlockSwapMove(Vector2 start, Vector2 target, float moveTime, bool isCatHand)
    {
        if (isCatHand)
        {
            // The hand does not use moveTime. It takes 0.3 seconds to reach the block and 0.3 to
            // push it, so the blocks' own move has to fit that rhythm.
            var hand = Create<QvPuzzleUIEffectBlockSwapMoveCatHand>(Kind.BlockSwapMove_CatHand);
            if (hand != null) hand.Set(start, target);
            return hand != null;
        }

        var trail = Create<QvPuzzleUIEffectBlockSwapMove>(Kind.BlockSwapMove);
        // A moveTime of 0 or less puts the trail on the target at its next update and ends it
        // there.
        if (trail != null) trail.Set(start, target, moveTime);
        return trail != null;
    }

    /// <summary>
    /// For the two Venaka types the answer is true although nothing is shown and no sound is played
    /// here.
    /// </summary>
    public bool CreateBlockStripeEffect(BlockType blockType, BlockTypeExt blockTypeExt, Vector2 position, bool isYEffect)
    {
        // These two are swept by their hero's own effect.
        if (blockTypeExt is BlockTypeExt.VenakaVertical or BlockTypeExt.VenakaHorizontal) return true;
        var effect = CreateAt<QvPuzzleUIEffectBlockStripe>(Kind.BlockStripe, position);
        // The effect compares this angle with exactly 0 to choose the horizontal icon, and any
        // other value gives the vertical one.
        if (effect != null) effect.StartAnimation(isYEffect ? 90 : 0, blockType);
        PlaySoundClipOneInSameTime(ClipName.SPECIAL_VERTICAL_HORIZONTAL_START);
        return effect != null;
    }

    public bool CreateBlockStripeBombEffectNew(Vector2 position, BlockType blockType, Sprite? spriteH, Sprite? spriteV, bool isHorizontal)
    {
        var effect = CreateAt<QvPuzzleUIEffectBlockBigStripe>(Kind.BlockBigStripe, position);
        if (effect != null) effect.StartAnimation(blockType, spriteH, spriteV, isHorizontal);
        return effect != null;
    }

    public bool CreateBigBoom(Vector2 position)
    {
        PlaySoundClipOneInSameTime(ClipName.SPECIAL_MERGE_GEM_GEM);
        return CreateAt<TimedEffect>(Kind.BlockBigBoom, position) != null;
    }

    public bool CreateExtendBoom(Vector2 position) => CreateAt<TimedEffect>(Kind.GimmickBoomExtend, position) != null;

    public bool CreateGimmickCrossBoom(Vector2 position) => CreateAt<TimedEffect>(Kind.GimmickCrossBoom, position) != null;

    public bool CreateBlockCandyLightningSphere(BlockType blockType, BlockTypeExt typeExt, Vector2 position, float duration)
    {
        // StartAnimation sets the position itself, so CreateAt is not needed.
        var effect = Create<QvPuzzleUIEffectBlockCandyLightningSphere>(Kind.BlockCandyLightningSphere);
        if (effect != null) effect.StartAnimation(QvPuzzleUISpriteUtils.GetBlockIcon(blockType, typeExt), position, duration);
        return effect != null;
    }

    /// <summary>
    /// The struck block comes first and the candy second. Both are vectors, so the compiler will
    /// not notice if they are swapped.
    /// </summary>
    public bool CreateBlockCandyLightning(Vector2 targetPosition, Vector2 candyPosition)
    {
        var effect = Create<QvPuzzleUIEffectBlockCandyLightning>(Kind.BlockCandyLightning);
        if (effect != null) effect.StartAnimation(targetPosition, candyPosition);
        PlaySoundClipOneInSameTime(ClipName.SPECIAL_GEM_START);
        return effect != null;
    }

    public bool CreateBlockCandyLightningHit(Vector2 position, bool useLoop, float duration)
    {
        var effect = CreateAt<QvPuzzleUIEffectBlockCandyLightningHit>(Kind.BlockCandyLightningHit, position);
        // The duration can only lengthen the effect, which lasts at least its own Duration.
        if (effect != null) effect.Play(useLoop, duration);
        return effect != null;
    }

    /// <param name="start">Where the two draw apart. At the edge of the board that is further inside than the merge itself.</param>
    public bool CreateBlockMergeCompleteEffect(Vector2 start, Vector2 position, bool isHorizontal, bool isSprite1HighDepth,
        BlockType sprite1BlockType, BlockTypeExt sprite1BlockTypeEx, BlockType sprite2BlockType, BlockTypeExt sprite2BlockTypeEx)
    {
        // This goes through the sound system handed to Initialize, and is silent when there is
        // none.
        PlaySound(QfIngameSoundType.Common_MergeSuccess);
        var effect = Create<QvPuzzleUIEffectBlockMergeComplete>(Kind.BlockMergeComplete);
        // The pair slides from start to position, so position is where it ends and not where it
        // appears.
        if (effect != null) effect.StartAnimation(start, position, isHorizontal, isSprite1HighDepth, sprite1BlockType, sprite1BlockTypeEx, sprite2BlockType, sprite2BlockTypeEx);
        return effect != null;
    }

    public bool CreateShuffle(Vector2 position)
    {
        PlaySound(QfIngameSoundType.Common_Shuffle);
        var effect = Create<QvPuzzleUIEffectShuffle>(Kind.Shuffle);
        // The position goes to the transform that holds the whirl, not to the effect's own
        // transform.
        if (effect != null) effect.StartAnimation(position);
        return effect != null;
    }

    public bool CreateSwampBlockEffect(Vector2 origin, Vector2 toward)
    {
        var effect = Create<QVUIEffect_SwampReplicate>(Kind.SwampReplicate);
        if (effect != null) effect.Set(origin, toward);
        return effect != null;
    }

    /// <summary>
    /// A hit borrows the spreading effect with no distance to cover, since both ends are the same
    /// point.
    /// </summary>
    public bool CreateSwampHitEffect(Vector2 position) => CreateSwampBlockEffect(position, position);

    public float CreateOakBlockChangeBlockEffect(Vector2 position) => CreateHit(Kind.OakBlockHpDecrease, position);

    public float CreateBoxBlockDestroyEffect(Vector2 position) => CreateHit(Kind.BoxBlockHpDecrease, position);

    public float CreateStoneBlockDestroyEffect(Vector2 position) => CreateHit(Kind.StoneBlockHpDecrease, position);

    public float CreateChainBrokeEffect(Vector2 position) => CreateHit(Kind.ChainBlockHpDecrease, position);

    public float CreateSpiderBrokeEffect(Vector2 position) => CreateHit(Kind.SpiderBlockHpDecrease, position);

    public bool CreateChangeSpecialBlockMoveToTarget(QvPuzzleChunkType chunkType, Vector2 start, Vector2 target, BlockType blockType)
    {
        var chunk = GetFxChunk(chunkType);
        // The pool is keyed by effect type alone and cannot tell one chunk's look from another's,
        // so a new copy is made from this chunk's template. A chunk that was not added, or failed
        // to load, gives false.
        var effect = chunk == null ? null : CreateChunk<QvPuzzleUIEffectChangeSpecialBlockMoveToTarget>(Kind.ChangeSpecialBlockMoveTarget, chunk.SetupTrail);
        if (effect != null) effect.Set(start, target, blockType);
        return effect != null;
    }

    /// <summary>Answers how many seconds the effect lasts.</summary>
    public float CreateChangeSpecialBlockDone(QvPuzzleChunkType chunkType, Vector2 position)
    {
        var chunk = GetFxChunk(chunkType);
        var effect = chunk == null ? null : CreateChunk<QvPuzzleUIEffectChangeBlockDone>(Kind.ChangeBlockDone, chunk.SetupDone);
        if (effect == null) return 0;
        // CreateChunk does not place what it makes, so that is done here.
        effect.SetWorldPosition(position);
        return effect.Duration;
    }

    /// <summary>Answers how many seconds the board should pause.</summary>
    private float CreateHit(Kind type, Vector2 position)
    {
        var effect = CreateAt<QvPuzzleUISimpleWaitRender>(type, position);
        // The pause is not the effect's length: by default the board waits 0.15 seconds while the
        // effect runs for 3.5. Without an effect the board does not wait.
        return effect == null ? 0 : effect.WaitRenderProcessorTime;
    }

    /// <summary>
    /// T must fit the component on the template of this kind, because a pooled effect is cast to T.
    /// </summary>
    private T? CreateAt<T>(Kind type, Vector2 position) where T : QvPuzzleUIEffect
    {
        var effect = Create<T>(type);
        if (effect != null) effect.SetWorldPosition(position);
        return effect;
    }
}
