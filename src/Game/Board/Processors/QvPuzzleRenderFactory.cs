/*
 * Maps each kind of event to two makers, one for its record and one for its processor. The static
 * constructor fills the table through Add, which learns the kind from the record class itself.
 * QvPuzzleRenderManager asks KindOf for the kind of a record it queues, and its caches call the
 * two Create methods when they need a new instance. A new kind of event needs its own Add line
 * here.
 */
using Game.Board.Events;
using Game.Board.Processors.Changes;
using Game.Board.Processors.Cues;
using Game.Board.Processors.Destruction;
using Game.Board.Processors.Input;
using Game.Board.Processors.Merges;
using QvCore.Puzzle.Common;
using static QvCore.Puzzle.Common.QvPuzzleRenderProcessorType;

namespace Game.Board.Processors;

/// <summary>Knows the record and the processor of every kind of event.</summary>
internal static class QvPuzzleRenderFactory
{
    /// <summary>
    /// The initializer runs before the body of the static constructor, so the table exists when the
    /// first Add writes to it.
    /// </summary>
    private static readonly Dictionary<QvPuzzleRenderProcessorType, (Func<QvPuzzleRenderProcessorData> Data, Func<QvPuzzleRenderProcessor> Processor)> Makers = [];

    /// <summary>
    /// The compiler does not check that a pair belongs together. A processor listed with another's
    /// record would build, then fail with an InvalidCastException when ProcessorOf casts its Data.
    /// </summary>
    static QvPuzzleRenderFactory()
    {
        Add<QvPuzzleRenderProcessorDataBlockDestroyList, QvPuzzleRenderProcessorBlockDestroyList>();
        Add<QvPuzzleRenderProcessorDataMatchedBlockDestroyList, QvPuzzleRenderProcessorMatchedBlockDestroyList>();
        Add<QvPuzzleRenderProcessorDataUpdateBlockType, QvPuzzleRenderProcessorUpdateBlockType>();
        Add<QvPuzzleRenderProcessorDataFullStepDownDirect, QvPuzzleRenderProcessorFullDownStepDirect>();
        Add<QvPuzzleRenderProcessorDataSwapSuccess, QvPuzzleRenderProcessorSwapSuccess>();
        Add<QvPuzzleRenderProcessorDataReserveSwapSuccess, QvPuzzleRenderProcessorReserveSwapSuccess>();
        Add<QvPuzzleRenderProcessorDataReserveSwap, QvPuzzleRenderProcessorReserveSwap>();
        Add<QvPuzzleRenderProcessorDataMergeSuccess, QvPuzzleRenderProcessorMergeSuccess>();
        Add<QvPuzzleRenderProcessorDataSwapFailed, QvPuzzleRenderProcessorSwapFailed>();
        Add<QvPuzzleRenderProcessorDataShuffle, QvPuzzleRenderProcessorShuffle>();
        Add<QvPuzzleRenderProcessorDataPossibleMatch, QvPuzzleRenderProcessorPossibleMatch>();
        Add<QvPuzzleRenderProcessorDataMakeSpecialBlock, QvPuzzleRenderProcessorMakeSpecialBlock>();
        Add<QvPuzzleRenderProcessorDataPlaySound, QvPuzzleRenderProcessorPlaySound>();
        Add<QvPuzzleRenderProcessorDataPlayBlockAnimation, QvPuzzleRenderProcessorPlayBlockAnimation>();
        Add<QvPuzzleRenderProcessorDataChangeSpecialBlock, QvPuzzleRenderProcessorChangeSpecialBlock>();
        Add<QvPuzzleRenderProcessorDataProcessSpecialBlock01, QvPuzzleRenderProcessorProcessSpecialBlockHorizontal>();
        Add<QvPuzzleRenderProcessorDataProcessSpecialBlock02, QvPuzzleRenderProcessorProcessSpecialBlockVertical>();
        Add<QvPuzzleRenderProcessorDataProcessSpecialBlock03, QvPuzzleRenderProcessorProcessSpecialBlockColorGem>();
        Add<QvPuzzleRenderProcessorDataProcessSpecialBlock04, QvPuzzleRenderProcessorProcessSpecialBlockMissile>();
        Add<QvPuzzleRenderProcessorDataProcessStripeStripe, QvPuzzleRenderProcessorProcessStripeStripe>();
        Add<QvPuzzleRenderProcessorDataProcessMergeColorGemColorGem, QvPuzzleRenderProcessorProcessColorGemColorGem>();
        Add<QvPuzzleRenderProcessorDataProcessStripeColorGem, QvPuzzleRenderProcessorProcessStripeColorGem>();
        Add<QvPuzzleRenderProcessorDataProcessMergedMissile, QvPuzzleRenderProcessorProcessMergedMissle>();
        Add<QvPuzzleRenderProcessorDataProcessMissileMissile, QvPuzzleRenderProcessorProcessMissleMissile>();
        Add<QvPuzzleRenderProcessorDataProcessDestroySameColorBlock, QvPuzzleRenderProcessorProcessDestroySameColorBlock>();
        Add<QVIngameRenderProcessorData_SwampReplicate, QvPuzzleRenderProcessor_SwampReplicate>();
        Add<QvPuzzleRenderProcessorDataMoveBlockCoord, QvPuzzleRenderProcessorMoveBlockCoord>();
        Add<QVIngameRenderProcessorData_CreateFx, QvPuzzleRenderProcessor_CreateFx>();
        Add<QvRenderProcessorDataChunkSetupDone, QvPuzzleRenderProcessorChunkSetupDone>();
    }

    public static IEnumerable<QvPuzzleRenderProcessorType> Kinds => Makers.Keys;

    /// <summary>
    /// Reads a static field instead of the table, so it also answers for a record class that was
    /// not added; the Create methods then throw a KeyNotFoundException for that kind.
    /// </summary>
    public static QvPuzzleRenderProcessorType KindOf<TData>()
        where TData : QvPuzzleRenderProcessorData, new() => Known<TData>.Kind;

    /// <summary>How many of a kind are made before the game begins. Every block of a board can be hit by an event of its own.</summary>
    public static int CountMadeAhead(QvPuzzleRenderProcessorType kind) => kind == BlockDestroyList ? QV3MBlockDefines.MaxBlockCount : 1;

    public static QvPuzzleRenderProcessorData CreateProcessorData(QvPuzzleRenderProcessorType kind) => Makers[kind].Data();

    /// <summary>
    /// The new processor has no Services yet: Initialize must run before StartDirect, and the
    /// manager does this in its cache's maker.
    /// </summary>
    public static QvPuzzleRenderProcessor CreateProcessor(QvPuzzleRenderProcessorType kind) => Makers[kind].Processor();

    /// <summary>
    /// Two records that report the same kind make Dictionary.Add throw, which fails the static
    /// constructor and leaves the whole factory unusable.
    /// </summary>
    private static void Add<TData, TProcessor>()
        where TData : QvPuzzleRenderProcessorData, new()
        where TProcessor : QvPuzzleRenderProcessor, new() =>
        Makers.Add(KindOf<TData>(), (static () => new TData(), static () => new TProcessor()));

    /// <summary>Remembers the kind of a record class.</summary>
    private static class Known<TData>
        where TData : QvPuzzleRenderProcessorData, new()
    {
        /// <summary>
        /// One record is built per class just to read its kind, on first use, and the answer is
        /// kept. ProcessorType must therefore be right on a fresh record and must not depend on
        /// what is filled in later.
        /// </summary>
        public static readonly QvPuzzleRenderProcessorType Kind = new TData().ProcessorType;
    }
}
