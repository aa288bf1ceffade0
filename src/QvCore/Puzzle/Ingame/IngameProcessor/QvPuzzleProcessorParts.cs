using QvCore.Puzzle.Ingame.BlockProcess;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.IngameScene;
using QvCore.Puzzle.Ingame.MatchingFinder;
using QvCore.Puzzle.Ingame.RenderProcess;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>The parts of one puzzle system that all its processors share. The system owns them.</summary>
internal sealed record QvPuzzleProcessorParts(
    QV3MBoard Board,
    QVBlockGenerator BlockGenerator,
    QVBlockMatchingFinder MatchingFinder,
    QvPuzzleBlockProcess BlockProcess,
    QvRenderProcess RenderProcess,
    QvPlayerInputController InputController,
    QvPuzzleInfoData InfoData,
    QVPuzzleRandom Random,
    QVMessageDelivery Messages,
    IPuzzleClock Clock);
