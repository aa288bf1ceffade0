using QvApiModels.ErrorCodes;

namespace QvApiModels.Tests;

/// <summary>The names under which the texts of refusals are found.</summary>
public sealed class ErrorCodeNamesTest
{
    [Theory]
    [InlineData(100, "ECA_INVALID_SESSIONID")]
    [InlineData(994, "EC_OPTIMISTIC_LOCKING_FAILED")]       // of several names, the first
    [InlineData(10605, "ECA_ADVENT_STORE_NOT_FOUND")]
    [InlineData(2006, "")]
    public void A_code_has_its_first_name(int code, string name) => Assert.Equal(name, ErrorCodeNames.NameOf(code));

    [Theory]
    [InlineData(10605, "ECE_EXPEDITION", "ECE_EXPEDITION_NOT_ENOUGH_CURRENCY_AMOUNT")]
    [InlineData(100, "ECE_EXPEDITION", "ECA_INVALID_SESSIONID")]
    public void A_shared_code_has_the_name_of_its_service(int code, string service, string name) => Assert.Equal(name, ErrorCodeNames.NameOf(code, service));

    [Theory]
    [InlineData("EC_UNKOWN_REGION_TYPE", 994)]
    [InlineData("EC_NO_SUCH_NAME", -1)]
    public void A_name_has_its_code(string name, int code) => Assert.Equal(code, ErrorCodeNames.CodeOf(name));
}
