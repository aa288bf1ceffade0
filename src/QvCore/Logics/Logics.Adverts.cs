namespace QvCore.Logics;

/// <content>What watching an advert brings.</content>
public static partial class Logics
{
    public static class Adverts
    {
        /// <summary>The item beside the diamonds.</summary>
        public const int GiftId = 3000213;
    }
}
