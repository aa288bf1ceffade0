using Game.Board.Blocks;
using Game.Board.Effects;
using Game.Board.Sounds;
using Game.Board.Views;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.IngameData;

namespace Game.Board.Processors;

/// <summary>What the processors of one board work with. The client puzzle system owns all of it.</summary>
internal sealed record BoardServices(
    QvClientRenderProcess RenderProcess,
    QV3MBoard Board,
    QvPuzzleInfoData InfoData,
    QvRenderBlockManager Blocks,
    QvPuzzleCellPosCalculator Cells,
    QvUIPuzzleMain MainView,
    QvPuzzleUIEffectFactory Effects,
    QvPuzzleSoundSystem Sounds);
