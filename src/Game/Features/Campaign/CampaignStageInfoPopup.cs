using System.Numerics;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Campaign;

/// <summary>Who is in the way at the next stage, and what the win brings.</summary>
public sealed class CampaignStageInfoPopup : Popup<CampaignStageInfoContent>
{
    [Bind] private Text _txtChapterName;
    [Bind] private Text _txtStageName;
    [Bind] private Text _txtStageNum;
    [Bind] private RawImage _imgStage;
    [Bind] private ListView _scrollMonsterList;
    [Bind] private ListView _scrollRewardList;
    [Bind] private Button _btnChallenge;
    [Bind] private Button _btnCancel;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        if (_content == null || DataManager.Campaign.CampaignData is not { } stage) return;
        _txtChapterName.Value = LocalText.GetString(stage.StrChapter);
        _txtStageName.Value = LocalText.GetString(stage.StrStage);
        _txtStageNum.Value = stage.StageNum ?? "";
        _imgStage.Texture = TextureService.Get($"Background/Stage/{stage.StageBg}");
        _scrollMonsterList.Init<MonsterListItem>(_content.MonsterItemDatas.Count, UpdateMonsterScrollItem);
        _scrollMonsterList.Refill();
        _scrollRewardList.Init<RewardListItem>(_content.RewardItemDatas.Count, UpdateRewardScrollItem);
        _scrollRewardList.Refill();
    }

    protected override void OnStarted()
    {
        _btnChallenge.Clicked += OnClick_Challenge;
        _btnCancel.Clicked += Close;
    }

    private void UpdateMonsterScrollItem(MonsterListItem item, int index)
    {
        item.UpdateView(_content.MonsterItemDatas[index]);
        item.ClickEvent = _ => OnClick_Monster(item);
    }

    private void UpdateRewardScrollItem(RewardListItem item, int index) => RewardCells.Show(item, _content.RewardItemDatas[index]);

    private static void OnClick_Monster(MonsterListItem item)
    {
        var place = item.Transform;
        if (item.GetData() is MonsterListItem.MonsterListItemData { MonsterData: { } monster })
            CampaignStageInfoContent.OnMonsterInfo(monster, place.ToWorld(new Vector2(place.Rect.Center.X, place.Rect.Y)));
    }

    private void OnClick_Challenge()
    {
        SoundManager.PlayUISound(SoundManager.Btn.Challenge);
        if (_content != null) _content.OnChallenge();
    }
}
