using System.Numerics;
using Game.Data;
using Game.Services;
using Game.Services.Sounds;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Islands;

/// <summary>The sky with the islands that are here. It can be dragged to the sides.</summary>
public sealed class SkyIslandPage : Page<SkyIslandContent>
{
    /// <summary>How far clouds and moon go with the islands.</summary>
    private const float CloudSpeed = 0.7f;
    private const float MoonSpeed = 0.3f;

    [Bind] private ScrollView _scroll;
    [Bind] private Transform _clouds;
    [Bind] private Transform _moon;
    [Bind] private GameObject _nightBackground;

    /// <summary>An island for each place on the map. The last one, in the middle and larger, is for days on which a single island is here.</summary>
    [Bind] private SkyIslandListItem[] _areas;
    [Bind] private GameObject _goEmpty;
    [Bind] private UITopAP _ap;
    [Bind] private UITopAP _airTicket;

    /// <summary>Islands come at midnight, also when none of those that are here leaves.</summary>
    [Bind] private Countdown _midnight;

    public override PageId GetId() => PageId.SkyIsland;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _midnight.Begin(Countdown.After(Util.GetRestOfTheDay()), Rejoin);
        UpdateView();
    }

    /// <summary>When there are more islands than places, the first ones are shown.</summary>
    public void UpdateView()
    {
        var opens = SkyIslandContent.SkyIslandOpens;
        int middle = _areas.Length - 1;
        for (int i = 0; i < _areas.Length; i++)
        {
            int island = i == middle ? 0 : i;
            bool isShown = island < opens.Count && i == middle == (opens.Count == 1);
            _areas[i].GameObject.SetActive(isShown);
            if (isShown) _areas[i].UpdateView(new SkyIslandListItem.SkyIslandListItemData(opens[island], island));
        }

        // Nobody shall buy tickets that no island takes today.
        _airTicket.GameObject.SetActive(opens.Exists(static island => SkyIslandDataManager.IsPaidInTickets(island.Id)));
        _goEmpty.SetActive(opens.Count == 0);
        _nightBackground.SetActive(SkyNight.IsNow);
        _clouds.GameObject.SetActive(!SkyNight.IsNow);
    }

    /// <summary>Also when the player comes back from a stage: an island may have left, or is not new any more.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        UpdateView();
        SoundManager.Play_BGM("BGM_SkyIsland");
    }

    public override void Close()
    {
        if (_content != null) _content.OnEndContent();
        base.Close();
    }

    /// <summary>On the way back from a battle it is drawn once before it starts.</summary>
    protected override void OnCreated()
    {
        _ap.SetData(ApDataManager.DefaultApId);
        _airTicket.SetData(ApDataManager.AirTicketId);
        _scroll.HorizontalPosition = 0.5f;
    }

    protected override void OnStarted()
    {
        foreach (var area in _areas)
        {
            area.ClickEvent = OnClick_Island;
            area.EndEvent = Rejoin;
        }

        _scroll.Scrolled += FollowScroll;
    }

    private void FollowScroll()
    {
        float way = (0.5f - _scroll.HorizontalPosition) * (_scroll.Content.Width - _scroll.Transform.Width);
        _clouds.AnchoredPosition = new Vector2(way * CloudSpeed, _clouds.AnchoredPosition.Y);
        _moon.AnchoredPosition = new Vector2(way * MoonSpeed, _moon.AnchoredPosition.Y);
    }

    private void OnClick_Island(ListItem.ListItemData data)
    {
        if (_content != null && data is SkyIslandListItem.SkyIslandListItemData island) _content.OnSelectIsland(island);
    }

    private void Rejoin()
    {
        if (_content != null) _ = _content.ForceRejoin();
    }

    [Bind] private void OnClick_Guide() => SkyIslandContent.OnSelectGuide();

    [Bind] private void OnClick_Back() => Close();
}
