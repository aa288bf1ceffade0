using Game.Services;
using Game.Shell;
using Game.Ui;
using QvApiModels.Inventory;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Data;

/// <content>One kind of energy.</content>
public sealed partial class ApDataManager
{
    public sealed partial class ApItemInfo
    {
        private bool _isCharging;
        private long _fullAt;

        /// <summary>As the server sent it.</summary>
        public ApResponse.ApItem Item { get; private set; } = new();

        /// <summary>When the countdown began, in Unix milliseconds, as all times here.</summary>
        public long StartTime { get; private set; }

        public long TotalRemainTime { get; private set; }

        /// <summary>What is left until the next point, or until all of a new day or week come at once.</summary>
        public long RemainTime { get; private set; }

        public int ApCount { get; private set; }

        public int MaxApCount { get; private set; }

        /// <summary>Of the last answer.</summary>
        public long CurrentTime { get; private set; }

        public bool IsChargeType => GetApCurrencyData()?.ApChargeType == ApChargeType.Default;

        public bool IsMaxAp => ApCount >= MaxApCount;

        public bool CanCharge => _isCharging && !IsMaxAp && RemainTime < 1;

        public void InitData(long currentTime, ApResponse.ApItem apItem)
        {
            (Item, CurrentTime) = (apItem, currentTime);
            (ApCount, MaxApCount) = (apItem.Count, apItem.MaxCount);
            _isCharging = !IsMaxAp && apItem.CurrentInterval > 0 && apItem.LastReplenishedTime <= currentTime;
            if (!_isCharging)
            {
                ForgetFullAlarm();
                return;
            }

            long interval = apItem.CurrentInterval * 1000;
            long points = (currentTime - apItem.LastReplenishedTime) / interval;
            if (IsChargeType) ApCount += (int)points;
            StartTime = Util.GetCurrentTimeStampMilliseconds();
            RemainTime = TotalRemainTime = apItem.LastReplenishedTime + ((points + 1) * interval) - currentTime;
            if (apItem.ApCurrencyId != DefaultApId || IsMaxAp) return;
            long untilFull = TotalRemainTime + (interval * (MaxApCount - ApCount - 1));
            _fullAt = StartTime + untilFull;
            GameService.Instance.PlatformService.AddCampaignMaxAPAlarm(untilFull);
        }

        public bool IsEnoughAp(int cost) => ApCount >= cost;

        public ApCurrencyData? GetApCurrencyData() => GameService.Instance.MetaTableManager.ApCurrencyRepository.Get(Item.ApCurrencyId);

        public int GetApCurrencyId() => GetApCurrencyData()?.Id ?? 0;

        public string GetApIconName() => GetApCurrencyData()?.IconResource ?? "";

        /// <summary>The time to the next point; empty when there is none to wait for.</summary>
        public string GetRemainTime() => IsChargeType && !IsMaxAp ? Util.TimeToString(RemainTime) : "";

        public string GetApCountString() => $"{UIUtils.ToMonetary(ApCount)}/{UIUtils.ToMonetary(MaxApCount)}";

        /// <summary>What was spent or gained counts at once. The server's next answer has the last word.</summary>
        internal void Change(long amount) => ApCount = (int)Math.Max(0, ApCount + amount);

        /// <summary>Who was given the rest of it need not hear hours later that it is full. An alarm that is about to ring stays: this is its moment.</summary>
        private void ForgetFullAlarm()
        {
            const long AboutToRing = 60_000;
            if (IsMaxAp && _fullAt > Util.GetCurrentTimeStampMilliseconds() + AboutToRing) GameService.Instance.PlatformService.AddCampaignMaxAPAlarm(0);
            _fullAt = 0;
        }

        /// <summary>Returns whether the server has another point by now.</summary>
        internal bool CountDown()
        {
            if (!_isCharging || IsMaxAp) return false;
            RemainTime = Math.Max(0, StartTime + TotalRemainTime - Util.GetCurrentTimeStampMilliseconds());
            return CanCharge;
        }
    }
}
