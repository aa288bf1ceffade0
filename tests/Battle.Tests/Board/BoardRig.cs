/*
 * Runs a whole board through simulated frames for tests. The constructor joins puzzle, views and
 * turn driver on a reset frame loop, Start loads a stage and plays until the input opens, and Swap
 * merely reports a drag that the following frames carry out. Step and PlayUntilInputOpens move
 * time forward, and Watch looks at the result of each frame. FindDrift then compares the rules'
 * blocks with their views. The frame loop, the atlas and the log are static, so Dispose has to run
 * before another rig is built.
 */
using System.Collections;
using System.Numerics;
using Game.Board;
using Game.Board.Blocks;
using Game.Board.Views;
using Game.Board.Views.Objects;
using Game.Services.Assets;
using Game.Shell;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvEngine.Drawing;

namespace Battle.Tests.Board;

/// <summary>A board with all its views and effects on a fresh engine without a window, played by the turn driver.</summary>
internal sealed class BoardRig : IDisposable
{
    /// <summary>The longest that a move may keep the input closed without a new step of its cascade.</summary>
    private const float MaxSecondsPerStep = 14;

    /// <summary>
    /// Frame of the latest sign of progress, from which PlayUntilInputOpens measures a hang. It is
    /// set at the start of a wait and by each message except QVMsgStartTurn.
    /// </summary>
    private long _lastStepFrame;

    public BoardRig()
    {
        FrameLoop.Reset();
        ContentPackage.Open();
        AtlasService.Instance.LoadIngameItemBlockAtlas();
        Chance.Seed(1);
        // Log is static, so without the matching removal in Dispose a finished rig would go on
        // collecting errors of later tests.
        Log.Written += Note;
        Root = QvPuzzleUIRoot.Create()!;
        Puzzle.Initialize(Root.IngameParent, Root.Depth);
        Root.StartRoutine(UpdateEveryFrame());
        Driver = new PuzzleTurnDriver(Puzzle);
        // The start of a turn leaves the frame as it was, so a board that merely starts turns
        // without doing anything still runs into the time limit.
        Puzzle.MessageDelivery.RegistReceiver<QVMessagePacket>(packet => _lastStepFrame = packet is QVMsgStartTurn ? _lastStepFrame : Time.Frame);
    }

    public QvPuzzleUIRoot Root { get; }

    public QVClientPuzzleSystem Puzzle { get; } = new();

    public PuzzleTurnDriver Driver { get; }

    public List<string> Errors { get; } = [];

    /// <summary>Runs after every frame, when a picture would be drawn.</summary>
    public Action? Watch { get; set; }

    public bool IsInputOpen => Puzzle.IsInputOpen;

    public void Start(QvPuzzleSettingData stage, uint seed = 1)
    {
        Puzzle.SettingIngame(stage, seed);
        Driver.StartTurn();
        PlayUntilInputOpens();
    }

    public void Step(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
        {
            FrameLoop.Step();
            Watch?.Invoke();
        }
    }

    /// <returns>The game seconds that it took.</returns>
    public double PlayUntilInputOpens()
    {
        double start = Time.Now;
        _lastStepFrame = Time.Frame;
        // One frame runs before the first check, because a swap is taken up in the next frame and
        // until then the input still looks open.
        do
        {
            Step();
            // Counts game time since the last step, not since the start, so a long cascade may
            // exceed the limit in total. With a Delta of 0.02, 700 quiet frames are 14 seconds and
            // pass, and one more throws.
            if ((Time.Frame - _lastStepFrame) * Time.Delta > MaxSecondsPerStep) throw new TimeoutException($"The board hangs in {Puzzle.Get_Current_Processor()}.");
        }
        while (!IsInputOpen);
        return Time.Now - start;
    }

    /// <summary>
    /// The cell must hold a block that has a view, since an empty one ends in a null reference
    /// here.
    /// </summary>
    public QvUIBlock ViewAt(int x, int y) => Puzzle.GetUIBlock(Puzzle.Board.GetBlock(x, y)!.GetID())!;

    /// <summary>A drag, as the views report it. The rules take it in the next frame.</summary>
    public void Swap(int x, int y, int toX, int toY)
    {
        ViewAt(x, y).OnDragStartBlock();
        ViewAt(toX, toY).OnDragOverBlock();
    }

    /// <summary>Where a block is drawn, in cells, with all that leans and bounces it.</summary>
    public Vector2 DrawnCell(QvUIBlock view) => CellOf(view.BlockObjectParent);

    /// <summary>
    /// Goes from world to board to cell units and keeps fractions, so a block in motion gives a
    /// place between two cells.
    /// </summary>
    public Vector2 CellOf(Transform part) =>
        Puzzle.CellPosCalculator.ConvertLocalPosToCellPos(Puzzle.CellPosCalculator.ConvertUIWorldToLocalPosition(part.Position));

    /// <summary>The first difference between the screen and the rules, or null. It asks the views, not the blocks that drive them.</summary>
    public string? FindDrift()
    {
        foreach (QV3MBlock block in Puzzle.Board.BlockList)
        {
            if (FindDrift(block, Puzzle.GetUIBlock(block.GetID())!) is { } drift) return $"{BlockLook.Of(block)} at {block.GetCoord()}: {drift}";
        }

        return null;
    }

    /// <summary>
    /// The checks run from coarse to fine and the first mismatch is returned. A block that is not
    /// drawn still has to be found under its coordinates, but its place and parts are not looked
    /// at.
    /// </summary>
    private string? FindDrift(QV3MBlock block, QvUIBlock view)
    {
        BlockLook truth = BlockLook.Of(block);
        if (view.IsVisible != truth.IsDrawn) return view.IsVisible ? "still seen" : "not seen";
        if (Puzzle.GetUIBlock(block.GetCoord().x, block.GetCoord().y) != view) return "not found in its cell";
        if (!truth.IsDrawn) return null;
        // Measures TransferRoot, not BlockObjectParent, so leaning and bouncing do not count as
        // drift.
        if (Vector2.Distance(CellOf(view.TransferRoot), QVPuzzleUtil.ToVector2(block.GetCoord())) > 0.001f) return $"drawn at {CellOf(view.TransferRoot)}";

        if (view.BlockObjectParent.GameObject.GetInParents<CanvasGroup>()!.Alpha < 1) return "half transparent";

        QvUIBlockObjectType kind = QvPuzzleUIUtils.ConvertToBlockObjectType(truth.BlockType, truth.BlockTypeExt);
        QvUIBlockObjectType cover = QvPuzzleUIUtils.ConvertToBlockObjectType(truth.Cover);
        int shown = 0;
        foreach (GameObject child in view.BlockObjectParent.GameObject.Children)
        {
            if (!child.ActiveSelf) continue;
            var part = child.Get<QvUIBlockObjectBlockBase>()!;
            if (part.BlockObjectType != kind && part.BlockObjectType != cover) return $"shows {part.BlockObjectType}";
            if (part.BlockSprite != SpriteOf(truth, part)) return $"shows the sprite {part.BlockSprite?.Name}";
            // The comparison above also passes when both sprites are null, so a colour block needs
            // this check of its own.
            if (part is QvUIBlockObjectNormal && QV3MBlockUtil.IsColorBlockType(truth.BlockType) && part.BlockSprite == null) return "shows no sprite";
            shown++;
        }

        // A bare block must have exactly one active part and a covered one exactly two.
        return shown == (cover == QvUIBlockObjectType.None ? 1 : 2) ? null : "shows too little";
    }

    /// <summary>
    /// Gives the sprite that the rules call for in this kind of part. For the rotating cannon it
    /// returns the part's own sprite, so that picture is not compared.
    /// </summary>
    private static Sprite? SpriteOf(BlockLook truth, QvUIBlockObjectBlockBase part) => part switch
    {
        QvUIBlockObjectCover => QvPuzzleUISpriteUtils.GetPropertyIcon(truth.Cover, truth.PropCurrHP),
        QvUIBlockObjectHpBased or QvUIBlockObjectSwamp =>
            QvPuzzleUISpriteUtils.GetBlockIcon(truth.BlockType, truth.BlockTypeExt, truth.CurrHp, truth.DamagedByAroundType),
        QvUIBlockObjectNormal => QvPuzzleUISpriteUtils.GetBlockIcon(truth.BlockType, BlockTypeExt.Normal),
        QvUIBlockObjectRotatingCannon => part.BlockSprite,
        _ => QvPuzzleUISpriteUtils.GetBlockIcon(truth.BlockType, truth.BlockTypeExt, truth.GimmickCurrValue01),
    };

    public void Dispose()
    {
        // Detached first, so errors logged during the teardown are no longer collected.
        Log.Written -= Note;
        Driver.Dispose();
        Puzzle.Release();
        AtlasService.Instance.UnloadIngameItemBlockAtlas();
        FrameLoop.Reset();
    }

    private void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Error) Errors.Add(line);
    }

    /// <summary>Like a battle's, this update comes after the frame's input and before its animations.</summary>
    private IEnumerator UpdateEveryFrame()
    {
        while (true)
        {
            yield return null;
            Puzzle.Update();
        }
    }
}
