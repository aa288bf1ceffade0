using Game.Features.Campaign;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Lobby;

/// <summary>Leads from the town to the road.</summary>
public sealed class RoadKey : Component
{
    [Bind] private Button _btnRoad;

    protected override void OnStarted()
    {
        var campaign = GameObject.GetOrAdd<CampaignContent>();
        campaign.OnInitialize();
        _btnRoad.Clicked += campaign.OnStartContent;
    }
}
