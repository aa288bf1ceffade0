/*
 * Shows one step of a fate: its title with progress, the buff it gives, its reward and a button to
 * collect it. ItemData joins the player's state from FateLvInfo with the step's table row when it
 * is built, and Show turns its three flags, IsComplete, IsRewarded and IsApply, into what is
 * visible. A click on the button goes to the inherited OnClick.
 */
using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Fates;

/// <summary>A step of a fate: what it takes, what it gives for ever, and a present.</summary>
public sealed class FateDetailListItem : ListItem<FateDetailListItem.ItemData>
{
    [Bind] private GameObject _goDefaultTitle;
    [Bind] private GameObject _goApplyTitle;
    [Bind] private GameObject _goNotAchievedTitle;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtBody;
    [Bind] private RewardListItem _reward;
    [Bind] private Button _btnGet;
    [Bind] private GameObject _goApply;
    [Bind] private GameObject[] _goApplyFxs = [];
    [Bind] private GameObject _goComplete;

    protected override void Show(ItemData data)
    {
        // The titles exclude one another as long as an applied step is also complete. A complete
        // step whose buff is not applied gets the default title, and an applied one the apply
        // title.
        _goNotAchievedTitle.SetActive(!data.IsComplete);
        _goDefaultTitle.SetActive(data is { IsComplete: true, IsApply: false });
        _goApplyTitle.SetActive(data.IsApply);
        foreach (var effect in _goApplyFxs) effect.SetActive(data.IsApply);
        // The two marks wait for the reward to be taken: a complete, rewarded step shows _goApply
        // while its buff is applied and _goComplete otherwise. Until then neither is on and the
        // button stands.
        _goApply.SetActive(data is { IsRewarded: true, IsApply: true });
        _goComplete.SetActive(data is { IsComplete: true, IsRewarded: true, IsApply: false });
        _txtTitle.Value = data.GetTitle();
        _txtBody.Value = LocalText.GetStringFormat(data.MetaData?.StrBuffBody, data.MetaData?.GlobalBuffValue);
        RewardCells.Show(_reward, data.RewardData);
        _btnGet.GameObject.SetActive(!data.IsRewarded);
        _btnGet.LooksEnabled = data.IsComplete;
        // Goes through the override below, so that the reward cell turns grey along with the row.
        SetUIEffectModeInGroup(data.IsComplete ? UIEffectMode.None : UIEffectMode.GrayScale);
    }

    public override void SetUIEffectModeInGroup(UIEffectMode mode = UIEffectMode.None)
    {
        base.SetUIEffectModeInGroup(mode);
        _reward.SetUIEffectModeInGroup(mode);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnGet.Clicked += OnClick;
    }

    public sealed class ItemData : ListItemData
    {
        /// <param name="isApply">Whether the heroes have this step's gift now.</param>
        public ItemData(FateLvInfo state, bool isApply, int index)
        {
            (Index, IsComplete, IsRewarded, IsApply, FateActivates) = (index, state.StateAble, !state.RewardAble, isApply, state.FateActivate ?? []);
            // An id without a table row leaves MetaData null, and then the title is empty and the
            // reward is looked up with id 0.
            MetaData = MetaTableManager.FateLvRepository.Get(state.Id);
            RewardData = UIUtils.GetMainRewardItemData(MetaData?.RewardId ?? 0, index);
        }

        public FateLvData? MetaData { get; }

        /// <summary>How far the player is with each of the step's conditions.</summary>
        public List<FateActivateInfo> FateActivates { get; }

        public RewardListItem.RewardListItemData? RewardData { get; }

        public bool IsComplete { get; }

        /// <summary>
        /// RewardAble turned round: true when the state has no reward to hand out, which also hides
        /// the button.
        /// </summary>
        public bool IsRewarded { get; }

        public bool IsApply { get; }

        /// <summary>The conditions, with the progress of the first that is still open, or of the last one: "Promote 3 heroes 10 times (4/10)".</summary>
        public string GetTitle()
        {
            // Conditions count up to the first None, and two at most, so an entry behind a None is
            // ignored.
            var conditions = (MetaData?.FateActivates ?? []).TakeWhile(static one => one.FateActivateType != FateActivateType.None).Take(2).ToArray();
            if (conditions.Length == 0) return "";
            // MetaData cannot be null here, since without it there are no conditions and the
            // method has already returned.
            string text = LocalText.GetStringFormat(MetaData!.StrBuffTitle, [.. conditions.Select(static one => (object?)one.FateActivateValue)]);
            // Moves past conditions that are met but stops at the last. With targets 10 and 5 and
            // progress 10 and 2 it ends at 1, and the title closes with "(2/5)"; with progress 4
            // and 2 it stays at 0 and gives "(4/10)".
            int shown = 0;
            while (shown < conditions.Length - 1 && Now(shown) >= conditions[shown].FateActivateValue) shown++;
            return string.Create(CultureInfo.InvariantCulture, $"{text} ({Now(shown)}/{conditions[shown].FateActivateValue})");

            // Progress is matched to conditions by position, and a missing entry counts as 0.
            int Now(int index) => FateActivates.ElementAtOrDefault(index)?.FateActivateValue ?? 0;
        }
    }
}
