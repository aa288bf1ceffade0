using Game.Ui.Rows.Rewards;

namespace Game.Ui.Rows.Towers;

/// <content>What stands in a row.</content>
public sealed partial class ChallengeTowerListItem
{
    public enum DecoDummyType
    {
        None,
        TopFront,
        TopBack,
        Bottom,
    }

    public enum DecoCloudType
    {
        None,
        Middle01,
        Middle02,
        Middle03,
        Middle04,
        Middle05,
        Middle06,
        Middle07,
        Middle08,
        Middle09,
        Middle10,
        Middle11,
        Middle12,
    }

    public sealed class ChallengeTowerListItemData : ListItemData
    {
        public RewardListItem.RewardListItemData? RewardListItemData { get; set; }

        /// <summary>The number of the floor.</summary>
        public int Stage { get; set; }

        public int TowerId { get; set; }

        /// <summary>The floor was won, or comes next.</summary>
        public bool IsOn { get; set; }

        /// <summary>The page shows here which floor comes next.</summary>
        public bool IsCurrentStageFxPivot { get; set; }

        public bool IsCleared { get; set; }

        /// <summary>Sky above the last floor.</summary>
        public bool IsTopDummy { get; set; }

        /// <summary>Ground below the first floor.</summary>
        public bool IsBottomDummy { get; set; }

        public DecoDummyType DecoDummyType { get; set; }

        public DecoCloudType DecoCloudType { get; set; }

        public bool Star1On { get; set; }

        public bool Star2On { get; set; }

        public bool Star3On { get; set; }

        public uint MaxScore { get; set; }

        /// <summary>The roof stands on the last floor.</summary>
        public bool IsFirstTopDummy { get; set; }
    }
}
