using Game.Lobby;
using Game.Services.Sounds;
using Game.Shell;
using Game.Stories;
using Game.Ui.Pages;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Campaign;

/// <summary>The chapter's map with the key that leads on.</summary>
public sealed class CampaignPage : Page<CampaignContent>
{
    private const string UsualMusic = "BGM_Campaign_Forest";

    [Bind] private CampaignBg _background;
    [Bind] private Button _btnChallenge;
    [Bind] private Text _txtStage;

    /// <summary>Lies over everything while the next stage comes by itself. Whoever taps on has no wish to see the lamp, and none to go elsewhere.</summary>
    [Bind] private Button _btnHurry;

    /// <summary>Whether there is something to see that nothing should cover.</summary>
    public bool IsLighting => _background.IsLighting;

    public void SetActiveHurry(bool isValue) => _btnHurry.GameObject.SetActive(isValue);

    public override PageId GetId() => PageId.Campaign;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(false);
        UpdateView();
        SoundManager.Play_BGM(DataManager.Campaign.CampaignData?.BgmChapter is { Length: > 0 } music ? music : UsualMusic);
    }

    public void UpdateView()
    {
        _txtStage.Value = DataManager.Campaign.CampaignData?.StageNum ?? "";

        // At the road's end a tap only tells why it leads no further.
        _btnChallenge.LooksEnabled = !DataManager.Campaign.IsClearedMaxChapterStage;
        _background.Refresh();
    }

    /// <summary>This is where all ways back lead, so the next one leads out of the game.</summary>
    public override bool OnClick_Escape()
    {
        if (_btnHurry.GameObject.ActiveSelf)
        {
            _background.Hurry();
            return false;
        }

        bool isHeld = IsWaitEscape || GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame);
        if (!isHeld && !RunEscapeCloseEvent() && _content != null) _content.OnExitGame();
        return false;
    }

    /// <summary>After the first time, which the way into the lobby takes care of.</summary>
    protected override void OnShown()
    {
        if (_content != null) LobbyScene.Run(static lobby => lobby.OpenPopupsOnPurpose());
    }

    protected override void OnStarted()
    {
        _btnChallenge.Clicked += OnClick_Challenge;
        _btnHurry.Clicked += _background.Hurry;
    }

    private void OnClick_Challenge()
    {
        if (_content != null) _content.OnChallenge();
    }
}
