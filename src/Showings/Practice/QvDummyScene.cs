using Game.Board;
using Game.Board.Views;
using Game.Board.Views.Objects;
using Game.Services.Assets;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Maps;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvEngine.Audio;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Showings.Practice;

/// <summary>A board without a battle, on which every block and every map can be tried by hand.</summary>
public sealed partial class QvDummyScene : Component
{
    private const string LayoutPath = "Showings/Practice/Scene";
    private const uint FirstSeed = 264090942;
    private const int StandDepth = -2;

    [Bind] private GameObject _boardPlace;
    [Bind] private PracticeField _field;
    [Bind] private PracticeCounters _counters;
    [Bind] private AudioSource _music;

    private PuzzleTurnDriver? _driver;
    private PuzzleMapData _map = new();

    public QVClientPuzzleSystem Puzzle { get; } = new();

    public string MapName { get; private set; } = "";

    public static QvDummyScene Open(string mapName)
    {
        var map = PracticeMaps.Load(mapName);
        var scene = LayoutLibrary.Load(LayoutPath).Create<QvDummyScene>();
        scene.Play(mapName, map, FirstSeed);
        return scene;
    }

    protected override void OnCreated()
    {
        AtlasService.Instance.LoadIngameItemBlockAtlas();
        QvUIBlockObjectBlockBase.SetSymbolDarknessData(_looks);
        var root = QvPuzzleUIRoot.Create(_boardPlace);
        if (root == null) return;

        root.Depth.SetStandardDepth(StandDepth);
        Puzzle.Initialize(root.IngameParent, root.Depth);
        Puzzle.AddPuzzleEffect(PracticeBlock.All.Select(static block => block.Chunk).Distinct());
        _driver = new PuzzleTurnDriver(Puzzle);
        Puzzle.MessageDelivery.RegistReceiver<QVMessagePacket>(OnMessageProc);
        _music.Clip = AudioClip.Find("Sounds/BGM/Campaign/BGM_Campaign_Battle");
        _music.Play();
    }

    protected override void OnStarted()
    {
        // Opened as a mere layout, it has not been given a map.
        if (MapName.Length == 0) Play(PracticeMaps.First);
    }

    protected override void OnFrame()
    {
        ReadKeys();
        RunWaitingSkill();
        Puzzle.Update();
        if (InputState.BackPressed) GoBack();
    }

    protected override void OnDestroyed()
    {
        _driver?.Dispose();
        Puzzle.Release();
        AtlasService.Instance.UnloadIngameItemBlockAtlas();
    }

    /// <summary>Begins anew on a map, with other random blocks each time.</summary>
    public void Play(string mapName) => Play(mapName, PracticeMaps.Load(mapName), NewSeed());

    private static uint NewSeed() => (uint)Chance.Range(1, int.MaxValue);

    private void Play(string mapName, PuzzleMapData map, uint seed)
    {
        MapName = mapName;
        _map = map;
        _waitingSkill = null;
        Puzzle.SettingIngame(map.CreateSettingData(), seed);
        _counters.Begin(PracticeMaps.TitleOf(mapName));
        _driver!.StartTurn();
    }

    private void OnMessageProc(QVMessagePacket packet)
    {
        switch (packet)
        {
            case QVMsgStartTurn:
                _counters.ShowTurn(Puzzle.CurrTurn);
                break;
            case QVMsgComboIncrease combo:
                _counters.ShowCombo(combo.MatchComboCount);
                break;
            case QVMsgBlockDestroyInfoList destroyed:
                foreach (var block in destroyed.BlockDestroyInfos)
                    _field.Feed(block.BlockType, Puzzle.GetBlockCoordPos(block.CoordX, block.CoordY), block.DelayTime, Puzzle.CurrComboCount);
                break;
            case QVMsgBlockExecute { BlockTypeExt: BlockTypeExt.RotatingCanon, Block: { } turret } when turret.GimmickCurrValue02 % 4 != 0:
                // It only fires while it faces the field.
                break;
            case QVMsgBlockExecute { Block: { } gimmick } executed:
                _field.Fire(executed.BlockTypeExt, Puzzle.GetBlockCoordPos(gimmick.GetCoord().x, gimmick.GetCoord().y));
                break;
            case QVMsgNotFoundMatchPossible:
                // Not in the middle of the bus's delivery.
                CallLater(0, OnClick_Restart);
                break;
        }
    }

    [Bind]
    private void GoBack()
    {
        if (_chooser.IsActiveAndEnabled) _chooser.Close();
        else Showing.Leave(GameObject, Showing.Home);
    }

    [Bind]
    private void OnClick_Restart() => Play(MapName, _map, NewSeed());
}
