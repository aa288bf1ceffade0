using System.Collections;
using System.Numerics;
using Game.Board;
using Game.Board.Views;
using Game.Board.Views.Objects;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Shell;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Maps;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Stories;

/// <summary>The first match of a new player: nine glims, three of them shine, and one move. There is no wrong way and no hurry.</summary>
public sealed class FirstUserStoryPuzzle : Component
{
    private const string MapPath = "MapData/first_match", MergeFxPath = "FX/FX_Ingame_UI/FX_Block_Merge/fx_block_merge_", EffectFolder = "Sounds/Efx/";
    private const int StandDepth = 200;
    private const float GroundSeconds = 0.6f, GroundScale = 4, FadeSeconds = 0.3f, ApplauseSeconds = 3;

    private static readonly Vector2 GroundPlace = new(0, 815);
    private static readonly (int X, int Y)[] Reds = [(1, 0), (2, 1), (1, 2)];

    [Bind] private QvPuzzleUIRoot _uiRoot;
    [Bind] private GameObject _canvas;
    [Bind] private Transform _background;
    [Bind] private CanvasGroup[] _groupFadeOn;
    [Bind] private GameObject _fxToShineBlock;
    [Bind] private GameObject _hand;
    [Bind] private GameObject _fxOnMatchSuccess;

    private readonly List<GameObject> _shining = [];
    private QVClientPuzzleSystem? _gameSystem;
    private PuzzleTurnDriver? _driver;
    private IDisposable[] _registrations = [];
    private Action? _onUserMatched;

    /// <summary>Whoever is quick needs no hand any more.</summary>
    private bool _hasSwapped;

    public bool Matched { get; private set; }

    /// <summary>Shows the board.</summary>
    /// <param name="onUserMatched">Runs once, when the player has matched and was applauded.</param>
    public void StartContents(Action? onUserMatched)
    {
        EndContents();
        AtlasService.Instance.LoadIngameItemBlockAtlas();
        (Matched, _hasSwapped, _onUserMatched) = (false, false, onUserMatched);
        _canvas.SetActive(true);
        StartRoutine(ShowBoard());
    }

    /// <summary>Takes the board away.</summary>
    public void EndContents()
    {
        if (_gameSystem == null) return;
        foreach (var registration in _registrations) registration.Dispose();
        _registrations = [];
        _driver?.Dispose();
        _driver = null;
        EndHints();
        _gameSystem.Release();
        _gameSystem = null;
        _canvas.SetActive(false);
        AtlasService.Instance.UnloadIngameItemBlockAtlas();
    }

    /// <summary>The centre of a cell on the screen.</summary>
    public Vector2 PlaceOf(int x, int y) => _gameSystem?.GetBlockCoordPos(x, y) ?? Vector2.Zero;

    protected override void OnCreated()
    {
        _canvas.SetActive(false);
        _fxOnMatchSuccess.SetActive(false);
        _fxToShineBlock.SetActive(false);
    }

    protected override void OnLateFrame() => _gameSystem?.Update();

    protected override void OnDestroyed() => EndContents();

    private IEnumerator ShowBoard()
    {
        foreach (var group in _groupFadeOn) group.Alpha = 0;
        _hand.SetActive(false);
        BuildBoard();
        yield return Wait.Seconds(GroundSeconds);
        _background.ScaleTo(GroundScale, GroundSeconds);
        _background.MoveTo(GroundPlace, GroundSeconds, snaps: true);
        yield return Wait.Seconds(FadeSeconds);
        if (!_hasSwapped) ShowHints();
        foreach (var group in _groupFadeOn) group.FadeTo(1, FadeSeconds);
    }

    private void BuildBoard()
    {
        var map = ResourceManager.LoadResource<PuzzleMapData>(MapPath, ResourceManager.Bundle.mapdata)
            ?? throw new FileNotFoundException("The board of the first match is missing. Build the content again.");
        QvUIBlockObjectBlockBase.SetSymbolDarknessData(GameService.Instance.DataManager.SettingBlockDataManager.SettingBlockData);
        _uiRoot.Depth.SetStandardDepth(StandDepth);
        var system = _gameSystem = new QVClientPuzzleSystem();
        system.Initialize(_uiRoot.IngameParent, _uiRoot.Depth);
        system.SettingIngame(map.CreateSettingData(), 0);
        system.InitializeDepth(_uiRoot.Depth);
        _registrations =
        [
            system.MessageDelivery.RegistReceiver<QVMsgUserInputSuccessSwap>(_ => OnSwapped()),
            system.MessageDelivery.RegistReceiver<QVMsgBlockDestroyInfoList>(OnBlocksDestroyed),
        ];
        _driver = new PuzzleTurnDriver(system);
        _driver.StartTurn();
        _driver.BeginSkill(StopAtMatch);
    }

    private void ShowHints()
    {
        foreach (var (x, y) in Reds)
        {
            if (_gameSystem?.GetUIBlock(x, y) is not { } block || block == null) continue;
            var light = _fxToShineBlock.Copy(block.TransferRoot.GameObject);
            light.Transform.LocalPosition = Vector2.Zero;
            light.SetActive(true);
            _shining.Add(light);
        }

        _hand.Transform.Position = PlaceOf(2, 1);
        _hand.SetActive(true);
    }

    private void OnSwapped()
    {
        _hasSwapped = true;
        EndHints();
    }

    private void EndHints()
    {
        foreach (var light in _shining) light.Destroy();
        _shining.Clear();
        _hand.SetActive(false);
    }

    private void OnBlocksDestroyed(QVMsgBlockDestroyInfoList message)
    {
        foreach (var block in message.BlockDestroyInfos)
        {
            if (!ColorNames.IsColor(block.BlockType)) continue;
            var place = PlaceOf(block.CoordX, block.CoordY);
            CallLater(block.DelayTime, () => Burst(block.BlockType, place));
        }
    }

    private void Burst(BlockType color, Vector2 place)
    {
        SoundManager.Play_SoundClipOneInSameTime(EffectFolder, "UI_Efx_FirstUserSceneMatchBlock");
        if (_gameSystem is null || ResourceManager.LoadResource<Layout>(MergeFxPath + color.LowerName(), ResourceManager.Bundle.fx) is not { } layout) return;
        layout.Create(_gameSystem.UIIngameMain.UIHighDepthEffectParent.GameObject).Transform.Position = place;
    }

    /// <summary>After the match nothing falls and no other turn begins.</summary>
    private bool StopAtMatch(QVMessagePacket packet)
    {
        if (packet is not QVMsgEndMatchBlocks { IsSuccessMatch: true }) return false;
        if (!Matched) StartRoutine(Applaud());
        return true;
    }

    private IEnumerator Applaud()
    {
        Matched = true;
        yield return Wait.Seconds(0.4f);
        _fxOnMatchSuccess.SetActive(true);
        yield return Wait.Seconds(ApplauseSeconds);
        _fxOnMatchSuccess.SetActive(false);
        var matched = _onUserMatched;
        _onUserMatched = null;
        matched?.Invoke();
    }
}
