using System.Numerics;
using Game.Services.Sounds;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;
using DirectionType = Game.Features.FindWay.FindWayContent.DirectionType;

namespace Game.Features.FindWay;

/// <content>The people on the board. Each place says how large one is who stands there.</content>
public sealed partial class FindWayPage
{
    private const float StepSeconds = 0.2f;
    private const float LeaveSeconds = 1;

    [Bind] private FindWayMinimi _minimi;
    [Bind] private GameObject _centerMinimiLoad;
    [Bind] private Transform[] _positions = [];
    [Bind] private Transform[] _leftPositions = [];
    [Bind] private Transform[] _rightPositions = [];
    [Bind] private Vector2 _leftMoveOutPosition = new(-500, -700);
    [Bind] private Vector2 _rightMoveOutPosition = new(500, -700);

    private readonly Stack<FindWayMinimi> _centerMinimiPool = new();
    private readonly List<FindWayMinimi> _centerMinimiQueue = [];
    private readonly List<FindWayMinimi> _leavingMinimi = [];
    private readonly List<FindWayMinimi> _sideMinimi = [];

    /// <summary>Shows those who have come to the sides last.</summary>
    public void AddSideMinimi(FindWayInfo info)
    {
        Add(info.LeftMinimi, _leftPositions);
        Add(info.RightMinimi, _rightPositions);
        SoundManager.PlayUISound(SoundManager.Efx.MiniGameAppear);

        void Add(IReadOnlyList<FindWayInfo.MinimiData> side, Transform[] places)
        {
            if (side.Count == 0 || side.Count > places.Length) return;
            var minimi = _minimi.Copy(places[side.Count - 1].GameObject);
            minimi.GameObject.SetActive(true);
            minimi.SetSkeleton(side[^1].ResourceName, true);
            minimi.ShowFx();
            _sideMinimi.Add(minimi);
        }
    }

    /// <summary>The first one runs where the player has sent them, everybody moves up, and somebody joins the queue.</summary>
    public void AddNextCenterMinimi(FindWayInfo.MinimiData newMinimi, DirectionType directionType)
    {
        MinimiMoveOut(directionType == DirectionType.Left);
        for (int i = 0; i < _centerMinimiQueue.Count; i++)
        {
            _ = _centerMinimiQueue[i].Transform.MoveTo(_positions[i].AnchoredPosition, StepSeconds);
            _ = _centerMinimiQueue[i].Transform.ScaleTo(_positions[i].Scale, StepSeconds);
        }

        CreateCenterMinimi(newMinimi);
    }

    private void InitCenterMinimi(FindWayInfo info)
    {
        // Everybody is dressed before the game begins: whoever comes later must not hold it up.
        foreach (var minimi in info.MinimiDatas)
        {
            var figure = _minimi.Copy(_centerMinimiLoad);
            figure.SetSkeleton(minimi.ResourceName, false);
            _centerMinimiPool.Push(figure);
        }

        foreach (var minimi in info.CenterMinimi) CreateCenterMinimi(minimi);
    }

    /// <summary>Takes the next free place in the queue, behind those before it.</summary>
    private void CreateCenterMinimi(FindWayInfo.MinimiData data)
    {
        var place = _positions[_centerMinimiQueue.Count];
        var minimi = _centerMinimiPool.TryPop(out var idle) ? idle : _minimi.Copy(_centerMinimiLoad);
        (minimi.Transform.AnchoredPosition, minimi.Transform.Scale) = (place.AnchoredPosition, place.Scale);
        minimi.GameObject.MoveToBack();
        minimi.GameObject.SetActive(true);
        minimi.SetSkeleton(data.ResourceName, false);
        _centerMinimiQueue.Add(minimi);
    }

    private void MinimiMoveOut(bool isLeft)
    {
        var minimi = _centerMinimiQueue[0];
        _centerMinimiQueue.RemoveAt(0);
        _leavingMinimi.Add(minimi);
        minimi.Walk(isLeft);
        foreach (var friend in _sideMinimi)
            if (friend.ResourceName == minimi.ResourceName) friend.Jump();
        _ = minimi.Transform.MoveTo(isLeft ? _leftMoveOutPosition : _rightMoveOutPosition, LeaveSeconds).OnComplete(() =>
        {
            _leavingMinimi.Remove(minimi);
            ReturnMinimiObject(minimi);
        });
    }

    private void ReturnMinimiObject(FindWayMinimi minimi)
    {
        Tween.KillAll(minimi.Transform);
        minimi.GameObject.SetActive(false);
        _centerMinimiPool.Push(minimi);
    }

    private void ClearMinimi()
    {
        foreach (var minimi in _centerMinimiQueue.Concat(_leavingMinimi)) ReturnMinimiObject(minimi);
        foreach (var minimi in _sideMinimi) minimi.GameObject.Destroy();
        _centerMinimiQueue.Clear();
        _leavingMinimi.Clear();
        _sideMinimi.Clear();
    }
}
