using System.Numerics;
using Game.Board.Blocks;
using Game.Board.Effects;
using Game.Board.Processors;
using Game.Board.Sounds;
using Game.Board.Views;
using Game.Services.Sounds;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvEngine;
using QvEngine.Audio;

namespace Game.Board;

/// <summary>
/// A puzzle on the screen: the rules, with the board's view, blocks, effects and sounds wired to them. Its owner calls
/// <see cref="Initialize"/>, sets up a board, calls <see cref="QVPuzzleSystem.Update"/> once a frame and answers the messages of the bus.
/// </summary>
public sealed class QVClientPuzzleSystem : QVPuzzleSystem
{
    private const float StartFallDelay = 1;
    private const string SoundFolder = "Sounds/Ingame/";

    private QvUIPuzzleMain? _ingameMainUI;
    private QvPuzzleSoundSystem? _soundSystem;

    public QVClientPuzzleSystem()
        : base(new FramePuzzleClock(), QvClientPuzzlePropertyData.Instance, new QvClientRenderProcess(), Log.Error)
    {
    }

    public QvUIPuzzleMain UIIngameMain => _ingameMainUI != null ? _ingameMainUI : throw new InvalidOperationException("The puzzle has no board view. Call Initialize first.");

    public QvClientRenderProcess ClientRenderProcess => (QvClientRenderProcess)renderProcess;

    public QvRenderBlockManager RenderBlockManager { get; } = new();

    public QvPuzzleCellPosCalculator CellPosCalculator { get; } = new();

    public QvPuzzleUIEffectFactory EffectFactory { get; } = new();

    /// <summary>Builds the board's view. Effects below and above the blocks go to the view's own layers, unless others are given.</summary>
    public void Initialize(Transform ingameParent, QvUIPuzzleDepth puzzleDepth, Transform? lowDepthTf = null, Transform? highDepthTf = null)
    {
        if (_ingameMainUI != null) ReleaseViews();
        QvUIPuzzleMain? view = QvUIPuzzleMain.Create();
        if (view == null) throw new InvalidOperationException("The layout of the board is missing. Build the content again.");

        _ingameMainUI = view;
        view.SetParent(ingameParent);
        view.SetActive(true);
        view.InitializeDepth(puzzleDepth);
        QvPuzzleUIEffectCache.Initialize(view.CacheParent);
        QvUIBlockCache.Initialize(view.CacheParent);

        _soundSystem = new GameObject("IngameSoundSystem").Add<QvPuzzleSoundSystem>();
        _soundSystem.Initialize();
        _ = AudioClip.ReadAhead(SoundFolder);
        QVIngameSoundSystem.PlaySoundAction -= PlaySound;
        QVIngameSoundSystem.PlaySoundAction += PlaySound;

        EffectFactory.Initialize(
            _soundSystem, lowDepthTf ?? view.UILowEffectParent, view.UIMediumDepthEffectParent, highDepthTf ?? view.UIHighDepthEffectParent, view, puzzleDepth);
        CellPosCalculator.Initialize(view.BlockNormalDepthParent);
        RenderBlockManager.Initialize(new BlockSurroundings(
            view.BlockNormalDepthParent, PlayerInputController, CellPosCalculator, _soundSystem, EffectFactory, puzzleDepth));
        ClientRenderProcess.Initialize(new BoardServices(
            ClientRenderProcess, Board, PuzzleInfoData, RenderBlockManager, CellPosCalculator, view, EffectFactory, _soundSystem));
    }

    public void InitializeDepth(QvUIPuzzleDepth depthControl) => UIIngameMain.InitializeDepth(depthControl);

    /// <summary>Loads the board effects of these heroes' skills.</summary>
    public void AddPuzzleEffect(IEnumerable<QvPuzzleChunkType> chunkTypes) => EffectFactory.AddChunks(chunkTypes);

    public PuzzleFxChunk? GetFxChunk(QvPuzzleChunkType type) => EffectFactory.GetFxChunk(type);

    public QvUIBlock? GetUIBlock(uint blockId) => RenderBlockManager.GetRenderBlock(blockId)?.GetUIBlock();

    public QvUIBlock? GetUIBlock(int x, int y) => RenderBlockManager.GetRenderBlockByCoord(x, y)?.GetUIBlock();

    /// <summary>The centre of a cell on the screen.</summary>
    public Vector2 GetBlockCoordPos(int x, int y) => CellPosCalculator.ConvertCellPosToWorldPosition(x, y);

    /// <summary>The width and the height of a cell in the board's own units, before the board is scaled.</summary>
    public Vector2 TileSize => new(CellPosCalculator.CellWidth, CellPosCalculator.CellHeight);

    public void PlaySound(string clipName) => SoundManager.Play_SoundClipOneInSameTime(SoundFolder, clipName);

    protected override void ResetInfoAll()
    {
        base.ResetInfoAll();
        RenderBlockManager.ClearAllRenderBlock();
        ClientRenderProcess.ResetInfo();
    }

    protected override void SettingUIAll(QvPuzzleSettingData settingData)
    {
        QvPuzzleUIEffect.DeactiveActiveListAll();
        QvUIBlock.EndDrag();
        UIIngameMain.Settings();
        UIIngameMain.SetBoardInfo(Board, BoardSizeX);
        CellPosCalculator.SetData(BoardSizeX, BoardSizeY, UIIngameMain.UIBoard.CellWidth, UIIngameMain.UIBoard.CellHeight);
        ClientRenderProcess.SettingRenderBlockList();
        if (settingData.StartFullStepDown) ClientRenderProcess.PlayFullStepdownForStart(StartFallDelay);
    }

    /// <summary>The blocks move last, so a touch that the rules take in this frame is seen in this frame.</summary>
    protected override void UpdateAll()
    {
        base.UpdateAll();
        RenderBlockManager.Update();
    }

    public override void Release()
    {
        base.Release();
        QVIngameSoundSystem.PlaySoundAction -= PlaySound;

        // A destroyed view counts, too: the board may have gone down with its scene.
        if (!ReferenceEquals(_ingameMainUI, null)) ReleaseViews();
    }

    private void ReleaseViews()
    {
        ClientRenderProcess.ResetInfo();
        RenderBlockManager.ClearAllRenderBlock();
        CellPosCalculator.Release();

        // Some effects stand in the layers of the battle, which outlive the board.
        QvPuzzleUIEffect.DeactiveActiveListAll();
        EffectFactory.Release();
        QvPuzzleUIEffectCache.Release();
        QvUIBlockCache.Release();
        if (_soundSystem != null)
        {
            _soundSystem.Release();
            _soundSystem.GameObject.Destroy();
        }

        if (_ingameMainUI != null) _ingameMainUI.GameObject.Destroy();
        _soundSystem = null;
        _ingameMainUI = null;
    }
}
