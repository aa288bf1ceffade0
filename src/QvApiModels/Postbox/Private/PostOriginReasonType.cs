/*
 * Gives the reason beside PostOriginType; the two are numbered independently, so COUPON is 5 here
 * but 1 there.
 */
namespace QvApiModels.Postbox.Private;

/// <summary>Travels in <see cref="PostMessage"/>.</summary>
public enum PostOriginReasonType
{
    TEST = 0,
    CS_MAINTENANCE = 1,
    CS_ERROR = 2,
    CS_EVENT = 3,
    CS_ETC = 4,
    COUPON = 5,
    ADVENT_RANKING = 6,
}
