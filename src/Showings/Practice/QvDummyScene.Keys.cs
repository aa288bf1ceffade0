using System.Numerics;
using Game.Board.Views.Objects;
using Game.Settings;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Showings.Practice;

/// <summary>What can be done to the board beside swapping, by the keys on the screen or with the right Shift key held.</summary>
public sealed partial class QvDummyScene
{
    private const int Shots = 4;
    private const int ChangedBlocks = 3;
    private const int AutoMatches = 2;
    private const float DarkRatio = 0.35f;

    private static readonly Key[] Shortcuts = [Key.C, Key.P, Key.L, Key.N];

    [Bind] private PracticeChooser _chooser;

    private readonly SettingBlockData _looks = new();
    private readonly bool[] _wasDown = new bool[Shortcuts.Length];
    private bool _wasShifted;

    /// <summary>What was asked for in the middle of a cascade is done when the board is at rest.</summary>
    private Action? _waitingSkill;

    private void ReadKeys()
    {
        // A quick hand lets go of both keys within one frame.
        bool isShifted = _wasShifted || InputState.WentDown(Key.RightShift);
        _wasShifted = InputState.IsDown(Key.RightShift);
        for (int i = 0; i < Shortcuts.Length; i++)
        {
            bool isDown = InputState.IsDown(Shortcuts[i]);
            bool wentUp = !isDown && (_wasDown[i] || InputState.WentDown(Shortcuts[i]));
            _wasDown[i] = isDown;
            if (wentUp && isShifted) OnShortcut(Shortcuts[i]);
        }
    }

    private void OnShortcut(Key key)
    {
        if (key == Key.C) OnClick_Cannons();
        else if (key == Key.P) OnClick_Reinforce();
        else if (key == Key.L) OnClick_Gatling();
        else OnClick_AutoMatch();
    }

    private void RunWaitingSkill()
    {
        if (_waitingSkill is not { } skill || !Puzzle.IsInputOpen) return;
        _waitingSkill = null;
        skill();
    }

    [Bind]
    private void OnClick_Cannons() => _waitingSkill = () => ChangeReds(BlockType.Gimmick, BlockTypeExt.Special_Cannon, Shots);

    [Bind]
    private void OnClick_Reinforce() => _waitingSkill = () => ChangeReds(BlockType.Red, BlockTypeExt.Reinforced, 0);

    [Bind]
    private void OnClick_Gatling() => _waitingSkill = () => Place(new PracticeBlock("Gatling", BlockTypeExt.Special_EnhancedGatling) { Turns = Shots });

    [Bind]
    private void OnClick_AutoMatch() => _waitingSkill = () => Puzzle.ExecuteAutoMatching(AutoMatches);

    [Bind]
    private void OnClick_Maps() =>
        _chooser.Open("Maps", PracticeMaps.Names().Select(name => new PracticeChoice(name, PracticeMaps.TitleOf(name), PracticeMaps.IconOf(name), () => Play(name))));

    [Bind]
    private void OnClick_More() => _chooser.Open("Try something",
    [
        .. PracticeBlock.All.Select(block => new PracticeChoice(block.Kind.ToString(), block.Title, block.Icon, () => _waitingSkill = () => Place(block))),
        new("Shuffle", "Shuffle", Sprites.Find("itemicon_li_boost_shuffle"), () => _waitingSkill = Puzzle.ProcessForceShuffle),
        new("FireAll", "Fire all", Sprites.Find("itemicon_li_boost_bomb"), () => _waitingSkill = Puzzle.DestroyAllSpecialBlocks),
        new("Collapse", "Quake", Sprites.Find("itemicon_li_boost_hammer"), () => Puzzle.UIIngameMain.PlayBoardAnim("Collapse")),
        new("Symbols", "Symbols", Sprites.Find("itemblock_li_attribute_green"), () => ChangeLooks(looks => looks.UseSymbol = !looks.UseSymbol)),
        new("Darkness", "Dark leaf", Sprites.Find("icon_eye"), () => ChangeLooks(looks => looks.GreenDarknessRatio = looks.GreenDarknessRatio < 1 ? 1 : DarkRatio)),
        new("Effects", "Effects", Sprites.Find("itemicon_li_boost_rainbow"), ToggleEffects),
    ]);

    private void ChangeReds(BlockType blockType, BlockTypeExt kind, int value)
    {
        var from = _field.Cast(BlockType.Red);
        Puzzle.ChangeBlocksInNormalBlockType(BlockType.Red, ChangedBlocks, new SkillBlock(blockType, kind) { Value01 = value }, SourceAt(from, QvPuzzleChunkType.Normal));
    }

    /// <summary>In the place of any plain block, whose colour it takes.</summary>
    private void Place(PracticeBlock block)
    {
        var free = new List<QV3MBlock>();
        foreach (var candidate in Puzzle.Board.BlockList)
            if (Puzzle.Can_ChangeBlockAt(candidate.GetCoord().x, candidate.GetCoord().y)) free.Add(candidate);
        if (free.Count == 0) return;

        var chosen = free[Chance.Range(0, free.Count)];
        var from = _field.Cast(chosen.GetBlockType());
        var type = block.IsColored ? chosen.GetBlockType() : BlockType.Gimmick;
        Puzzle.ChangeBlockAt(chosen.GetCoord(), new SkillBlock(type, block.Kind) { Value01 = block.Turns }, SourceAt(from, block.Chunk));
    }

    private SkillSource SourceAt(Vector2 from, QvPuzzleChunkType look) =>
        new() { ChunkType = look, StartWorldPosition = new QVVector3(from.X, from.Y, 0), CreatedEntityId = GameObject.Id };

    private void ChangeLooks(Action<SettingBlockData> change)
    {
        change(_looks);
        QvUIBlockObjectBlockBase.SetSymbolDarknessData(_looks);
        foreach (var block in Puzzle.Board.BlockList)
            if (Puzzle.RenderBlockManager.GetRenderBlock(block.GetID()) is { } drawn) drawn.GetUIBlock().Show(drawn.Look);
    }

    private void ToggleEffects()
    {
        var group = Puzzle.UIIngameMain.UIHighDepthEffectParent.GameObject.GetInParents<CanvasGroup>();
        if (group != null) group.Alpha = 1 - group.Alpha;
    }
}
