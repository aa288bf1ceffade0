using Game.Board.Effects;
using Game.Board.Sounds;
using Game.Board.Views;
using QvCore.Puzzle.Ingame.IngameScene;
using QvEngine;

namespace Game.Board.Blocks;

/// <summary>What the drawn blocks of one board share.</summary>
internal sealed record BlockSurroundings(
    Transform Parent,
    QvPlayerInputController InputController,
    QvPuzzleCellPosCalculator Cells,
    QvPuzzleSoundSystem Sounds,
    QvPuzzleUIEffectFactory Effects,
    QvUIPuzzleDepth Depth);
